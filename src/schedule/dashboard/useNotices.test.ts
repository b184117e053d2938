/*
 * Walks useNotices through one session: load, dismiss the announcement, fail to answer the
 * feature, then answer it again. The service calls are spied on, and the settings answer lists the
 * feature as active so that its reload can be observed.
 */
import { act, renderHook } from '@testing-library/react-native';

import { SettingsService } from '#/api/settings/SettingsService';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { isFeatureOn } from '#/core/settings/GlobalSettings';
import type { UserSettings } from '#/core/settings/UserSettings';

import { useNotices } from './useNotices';

jest.mock('#/platform/network', () => ({ isReachable: async () => true }));

const answer = <Data>(data: Data) => ({ status: 200, ok: true, data });
const feature = { id: 5, opt_in_message: '<p>Health</p>', key: 'health' };

test('an announcement comes before a new feature, which waits until the server knows the answer', async () => {
  jest.spyOn(ScheduleService, 'getAnnoucements').mockResolvedValue(
    answer({
      broadcast: [1, 2].map((id) => ({ id, title: '', content: '' })),
      pending_features: [feature],
    }),
  );
  // Dismissing must work even if the server can't be told, so this call always fails.
  const dismissed = jest.spyOn(ScheduleService, 'deleteAnnoucements').mockRejectedValue(new Error('Offline'));
  const accepted = jest
    .spyOn(ScheduleService, 'newFeatureAccept')
    .mockRejectedValueOnce(new Error('Offline'));
  jest
    .spyOn(SettingsService, 'getSettings')
    .mockResolvedValue(
      answer({ user: { id: 1 }, features: [{ key: 'health', status: 'active' }] } as UserSettings),
    );

  const { result } = renderHook(useNotices);
  // Each step gets the hook's latest result, since answer closes over the feature of its own
  // render; the async act lets pending promises settle.
  const run = (step: (notices: typeof result.current) => void) => act(async () => step(result.current));
  // An empty step, only to let the first load finish.
  await run(() => {});
  expect(result.current).toMatchObject({ announcement: { id: 1 }, feature: undefined });

  await run(({ dismiss }) => dismiss());
  expect(dismissed).toHaveBeenCalledWith(1);
  // The second announcement stays hidden, as only the first of the list is ever shown.
  expect(result.current).toMatchObject({ announcement: undefined, feature });

  await run((notices) => notices.answer(true));
  // The failed save never reaches its after step, so the feature remains and can be answered
  // again.
  expect(result.current.feature).toEqual(feature);

  accepted.mockResolvedValueOnce(answer('<html></html>'));
  await run((notices) => notices.answer(true));
  expect(accepted).toHaveBeenLastCalledWith({ ...feature, is_accept: true });
  expect(result.current.feature).toBeUndefined();
  // The accepted answer made the hook fetch the settings, which switched the feature on.
  expect(isFeatureOn('health')).toBe(true);
});
