import { act, renderHook } from '@testing-library/react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { accepted } from '#/core/requests/Answer';
import { usePrediction } from './usePrediction';

const breeder = (id: number) => ({ id, name: `Rabbit ${id}` }) as Breeder;

test('predicts the newest pair whose genotypes are known, and keeps the last table until then', async () => {
  const genes: Record<string, (genotype: string) => Promise<void>> = {};
  jest.spyOn(ScheduleService, 'getZodeziGenes').mockImplementation(
    ({ genes_id }) =>
      new Promise((resolve) => {
        genes[String(genes_id)] = (genotype) => act(async () => resolve(accepted({ genotype })));
      }),
  );
  const table = jest
    .spyOn(ScheduleService, 'fetchGenotypes')
    .mockImplementation(async ({ buck, doe }) => accepted(`${buck} x ${doe}`));
  const { result } = renderHook(usePrediction);
  const choose = (sex: 'buck' | 'doe', id: number) =>
    act(async () => result.current.choose(sex)(breeder(id)));

  await choose('buck', 1);
  await genes[1]?.('A_ B_');
  await choose('doe', 2);
  await choose('doe', 3);
  await genes[3]?.('aa bb');
  await genes[2]?.('A_ bb');
  expect(table.mock.calls).toEqual([[{ buck: 1, doe: 3 }]]);
  expect(result.current).toMatchObject({ rows: '1 x 3', pair: { doe: { genotype: 'aa bb' } } });

  await choose('buck', 4);
  await genes[4]?.('');
  expect(table).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ rows: '1 x 3', pair: { buck: { genotype: '' } } });
});
