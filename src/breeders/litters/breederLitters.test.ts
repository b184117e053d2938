import { getBreederLitters } from '#/api/LocalCache';
import { litterFilter } from '#/litters/filters/litterFilter';
import { breederLitters, type BreederLittersQuestion } from './breederLitters';

const first: BreederLittersQuestion = {
  breederId: 5,
  isArchived: false,
  sorting: 'Age (asc)',
  filter: litterFilter.empty(),
};

test('the list that the tab opens with is kept, and no other passes for it', async () => {
  await breederLitters.write?.([{ id: 1, given_id: '1' }], first);
  for (const change of [
    { isArchived: true },
    { sorting: 'Cage (asc)' as const },
    { filter: { ...litterFilter.empty(), cage: 'A' } },
  ]) {
    await breederLitters.write?.([], { ...first, ...change });
    expect(await breederLitters.read?.({ ...first, ...change })).toBeNull();
  }
  expect(await breederLitters.read?.(first)).toEqual(await getBreederLitters(5));
  expect(await breederLitters.read?.(first)).toHaveLength(1);
});
