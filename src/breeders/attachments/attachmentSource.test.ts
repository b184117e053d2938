import { act, renderHook } from '@testing-library/react-native';

import type { Attachment } from '#/api/breeders/Attachment';
import { BreederService } from '#/api/breeders/BreederService';
import { usePagedList } from '#/core/hooks/usePagedList';
import { attachmentSource } from './attachmentSource';

test('however long the pages of the server are, each follows the one before', async () => {
  const ids = Array.from({ length: 28 }, (_, index) => index + 1);
  let title = 'Old';
  const ask = jest.spyOn(BreederService, 'getAttachment').mockImplementation(async ({ page }) => {
    const data = (page === 1 ? ids.slice(0, 25) : ids.slice(25)).map((id) => ({ id, title }) as Attachment);
    return { status: 200, ok: true, data: { items: { data, current_page: Number(page), last_page: 2 } } };
  });
  const question = { breederId: 5, search: ' vet ', sorting: 'Size (desc)' } as const;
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

  // One of the second page was edited.
  title = 'New';
  await act(async () => result.current.look([27, 28]));
  await act(async () => result.current.reload());
  expect(result.current.rows[26]?.title).toBe('New');
});
