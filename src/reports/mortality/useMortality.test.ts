/*
 * Takes one rendered hook through a failed list, the return of the network and the change of one
 * filter. The steps build on each other: the breeders' request rejects once and answers from then
 * on, and the last expectations look at the latest call of each request.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { ReportsService } from '#/api/reports/ReportsService';
import { AppEventBus, EventSubscription } from '#/core/events';

import { useMortality } from './useMortality';

const answer = <T>(data: T) => ({ status: 200, ok: true, data });
const inactive = { id: 3, name: 'Fern' };

test('a list that fails leaves the others, comes with the network, and each keeps its own filter', async () => {
  // The first call leaves breeders null, while any later call gives an empty list, so [] proves
  // that the hook has asked again.
  jest
    .spyOn(ReportsService, 'getBreederMortality')
    .mockRejectedValueOnce(new Error('No network'))
    .mockResolvedValue(answer([]));
  const askForKits = jest.spyOn(ReportsService, 'getKitMortality').mockResolvedValue(answer([]));
  jest.spyOn(ReportsService, 'getInactiveBreeder').mockResolvedValue(answer([inactive]));
  const { result } = renderHook(() => useMortality());
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.lists).toEqual({ breeders: null, kits: [], inactive: [inactive] });
  await act(async () => AppEventBus.publish(EventSubscription.NoNetwork, { isConnected: true }));
  await waitFor(() => expect(result.current.lists.breeders).toEqual([]));

  // Replaces the kits' filter alone; the breeders are still asked with empty texts and the
  // inactive ones with the starting '30'.
  act(() => result.current.filter({ kits: { cause: 'Heat', from: '', to: '' } }));
  await waitFor(() => expect(askForKits).toHaveBeenLastCalledWith('Heat', '', ''));
  expect(ReportsService.getBreederMortality).toHaveBeenLastCalledWith('', '', '');
  expect(ReportsService.getInactiveBreeder).toHaveBeenLastCalledWith('', '30');
});
