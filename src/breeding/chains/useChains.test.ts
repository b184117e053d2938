import type { ChainPreview } from '#/api/breeding/ChainPreview';
import { chainOf } from './useChains';

const chains = [4, 7].map(
  (id) => ({ breed_chain: { id, name: `Chain ${id}`, items: [] }, events: [] }) as ChainPreview,
);

test.each([
  ['the own one', { own: 7, presetId: 4 }, 7],
  // It was made elsewhere, and the copy on the device is older.
  ['no other than the own one', { own: 9, presetId: 4 }, undefined],
  ['the preset one', { presetId: 7 }, 7],
  ['the first one', { presetId: 9 }, 4],
])('a record gets %s', (_, ids, chain) => {
  expect(chainOf(chains, ids)?.breed_chain.id).toBe(chain);
});
