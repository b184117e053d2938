import { act, renderHook } from '@testing-library/react-native';

import type { Attachment } from '#/api/breeders/Attachment';
import { BreederService } from '#/api/breeders/BreederService';
import { usePagedList } from '#/core/hooks/usePagedList';
import { attachmentSource } from './attachmentSource';

test('however long the pages of the server are, each follows the one before', async () => {
  const ids = Array.from({ length: 28 }, (_, index) => index + 1);
  const ask = jest.spyOn(BreederService, 'getAttachment').mockImplementation(async ({ page }) => {
    const data = (page === 1 ? ids.slice(0, 25) : ids.slice(25)).map((id) => ({ id }) as Attachment);
    return { status: 200, ok: true, data: { items: { data, current_page: Number(page), last_page: 2 } } };
  });
  const question = { breederId: 5, search: ' vet ', sorting: 'Size (desc)' };
  const { result } = renderHook(() => usePagedList(attachmentSource, question));
  await act(async () => {});
  await act(async () => result.current.more());
  await act(async () => result.current.more());
  expect(result.current.rows.map(({ id }) => id)).toEqual(ids);
  expect(ask.mock.calls.map(([query]) => query)).toEqual(
    [1, 2].map((page) => ({
      page,
      searchQuery: ' vet ',
      associatedId: 5,
      associatedType: 'breeder',
      order: 'filesize|desc',
    })),
  );
});
