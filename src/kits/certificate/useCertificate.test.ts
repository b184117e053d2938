import { NavigationContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';

import { fetchFile } from '#/core/downloadFile';
import { countServerChange } from '#/core/requests/serverChanges';
import { certificateName, useCertificate } from './useCertificate';

jest.mock('#/core/downloadFile', () => ({ fetchFile: jest.fn() }));

test('a certificate is named after the moment', () => {
  expect(certificateName(new Date(2024, 2, 5, 14, 7, 9))).toBe('BirthCertificate2024_2_2_5_14_7_9.pdf');
});

test('a certificate is drawn anew for who comes back from a correction', async () => {
  const asked = jest.mocked(fetchFile).mockResolvedValue({ uri: 'file' } as never);
  let comeBack = () => {};
  const navigation = {
    addListener(_: string, listener: () => void) {
      comeBack = listener;
      return () => {};
    },
  };
  const { result } = renderHook(() => useCertificate(7, false), {
    wrapper: ({ children }: { children: ReactNode }) =>
      createElement(NavigationContext, { value: navigation as never }, children),
  });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  await act(async () => comeBack());
  expect(asked).toHaveBeenCalledTimes(1);
  countServerChange();
  await act(async () => comeBack());
  expect(asked).toHaveBeenCalledTimes(2);
});
