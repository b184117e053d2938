import { act, renderHook } from '@testing-library/react-native';

import { SettingsService } from '#/api/settings/SettingsService';
import { AppAlert } from '#/core/alerts';
import type { BreedChain } from '#/core/settings/BreedChain';
import { useChainChanges } from './useChainChanges';

const chain = (id: number, name: string): BreedChain => ({ id, name, items: [] });
const breedChains = Object.freeze([chain(1, 'Default'), chain(2, 'Show does')]) as BreedChain[];
const answer = (data: object) => ({ status: 200, ok: true, data });

test('names and deletions show once the server has accepted them, and the owner hears of a lost choice', async () => {
  jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  const rename = jest
    .spyOn(SettingsService, 'updateChain')
    .mockResolvedValueOnce(answer({ errors: { name: ['Taken.'] } }));
  const remove = jest.spyOn(SettingsService, 'deleteChian').mockResolvedValueOnce(answer({ success: false }));
  const owner = { afterSave: jest.fn(), onSelect: jest.fn() };
  const { result } = renderHook(() =>
    useChainChanges({ breedChains, selectedBreedChain: breedChains[1], ...owner }),
  );
  const run = (step: (sheet: typeof result.current) => void) => act(async () => step(result.current));
  const names = () => result.current.chains.map(({ name }) => name);

  await run(({ naming, chains }) => naming.open(chains[1]));
  await run(({ naming }) => naming.change('Show line'));
  await run(({ naming }) => naming.save());
  expect(names()).toEqual(['Default', 'Show does']);
  rename.mockResolvedValueOnce(answer({}));
  await run(({ naming }) => naming.save());
  expect(names()).toEqual(['Default', 'Show line']);

  for (const isAccepted of [false, true]) {
    if (isAccepted) remove.mockResolvedValueOnce(answer({ success: true }));
    await run(({ deletion, chosen }) => chosen && deletion.ask(chosen));
    await run(({ deletion }) => deletion.deletion.onDelete());
    expect(owner.onSelect).toHaveBeenCalledTimes(isAccepted ? 1 : 0);
  }
  expect(names()).toEqual(['Default']);
  expect(owner.onSelect).toHaveBeenCalledWith(breedChains[0]);
  expect(result.current.chosen).toEqual(breedChains[0]);
});
