/*
 * Checks how scanned text is sorted: a number must follow the last slash, 'litterprofile' wins
 * over the 'profile' it contains, and case matters, so 'LitterProfile' is just an address.
 */
import { readCageCardQrText } from './readCageCardQrText';

test.each([
  ['https://quillmere.example/admin/litterprofile/57', { kind: 'litter', id: '57' }],
  ['https://quillmere.example/admin/profile/12', { kind: 'breeder', id: '12' }],
  ['https://quillmere.example/profile/?from=litterprofile/', { kind: 'address' }],
  ['https://quillmere.example/litterprofile/..', { kind: 'address' }],
  ['https://quillmere.example/LitterProfile/57', { kind: 'address' }],
  ['+49 30 1234', { kind: 'address' }],
])('%s', (text, meaning) => expect(readCageCardQrText(text)).toEqual(meaning));
