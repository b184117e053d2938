import { certificateName } from './useCertificate';

test('a certificate is named after the moment', () => {
  expect(certificateName(new Date(2024, 2, 5, 14, 7, 9))).toBe('BirthCertificate2024_2_2_5_14_7_9.pdf');
});
