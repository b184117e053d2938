/*
 * Follows the hook through a failed request, a good answer, a refusal and a refresh by another
 * event. The cache is the real one, so what is written can be read back, and only the server's
 * answers are mocked.
 */
import { act, renderHook } from '@testing-library/react-native';

import { getStatistics, setStatistics } from '#/api/LocalCache';
import { ReportsService } from '#/api/reports/ReportsService';
import { AppEventBus } from '#/core/events';

import { useRabbitryFigures } from './useRabbitryFigures';

jest.mock('#/platform/network', () => ({ isReachable: async () => true }));

const ask = jest.spyOn(ReportsService, 'getStatistics');
const answer = (activeLitters: number, debits: string) => ({
  status: 200,
  ok: true,
  data: { statistics: { activeLitters, debits } },
});
/**
 * The timer fires after the promises already queued, so reads and answers have landed before the
 * checks.
 */
const settle = () => act(() => new Promise<void>((done) => setTimeout(done)));

async function refresh(topic: 'RefreshDashboard' | 'BreederActive' = 'RefreshDashboard') {
  act(() => AppEventBus.publish(topic));
  await settle();
}

test('the herd shows as it was last known, money only as the server tells it now', async () => {
  await setStatistics({ statistics: { activeLitters: 3, debits: '10.00' } });
  ask.mockRejectedValueOnce(new Error('Network request failed'));
  const { result } = renderHook(useRabbitryFigures);
  await settle();
  // Stored figures aren't marked as latest, so they fill the herd but leave the finances empty.
  expect(result.current).toEqual({ herd: { activeLitters: 3, debits: '10.00' }, finances: {} });

  ask.mockResolvedValueOnce(answer(4, '25.00'));
  await refresh();
  expect(result.current.herd.activeLitters).toBe(4);
  expect(result.current.finances.debits).toBe('25.00');
  expect(await getStatistics()).toEqual({ statistics: { activeLitters: 4, debits: '25.00' } });

  // A refusal tells nothing new.
  ask.mockResolvedValueOnce({ status: 403, ok: false, data: {} });
  // The refusal carries no statistics and so yields no new record; the 4 from before stays.
  await refresh();
  expect(result.current.herd.activeLitters).toBe(4);

  ask.mockResolvedValueOnce(answer(5, '25.00'));
  await refresh('BreederActive');
  expect(result.current.herd.activeLitters).toBe(5);
});
