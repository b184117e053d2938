/*
 * Checks where a change of status leads: to a reload of the pedigree, or to an update of the
 * opener followed by leaving the screen. Navigation, subject and pedigree are small stand-alone
 * objects whose functions write to one list, so the order of the calls is compared as well.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { Breeder } from '#/api/breeders/Breeder';
import type { StatusAction } from '#/breeders/status/BreederAction';
import type { Pedigree } from '#/pedigree/tree/usePedigree';
import { platformFetch } from '#/platform/http';
import { store } from '#/state/store';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { useSubjectActions } from './useSubjectActions';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const headers = { 'content-type': 'application/json' };
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

// A dead breeder's pedigree stays open and is reloaded; the opener is not told, because this
// subject is not a tab. Archiving updates the opener before going back.
test.each<[StatusAction, string[]]>([
  ['Died', ['reload']],
  ['Archive', ['afterSave', 'goBack']],
])('after "%s": %j', async (action, expected) => {
  jest.mocked(platformFetch).mockResolvedValue(new Response('{"status":true}', { headers }));
  const steps: string[] = [];
  // `log` returns the function that records the step, so nothing is written until the hook calls
  // it.
  const log = (step: string) => () => void steps.push(step);
  const breeder = { id: 5, name: 'Acorn', sex: 'doe' } as Breeder;
  const options = {
    navigation: { goBack: log('goBack') } as unknown as AppNavigation,
    subject: { id: 5, isKit: false, isTab: false, afterSave: log('afterSave') },
    pedigree: {
      tree: { g1: { level: 'me', breeder } },
      reloadPedigree: log('reload'),
    } as unknown as Pedigree,
  };
  const { result } = renderHook(() => useSubjectActions(options), { wrapper });
  await act(async () => result.current.menu.onChoose({ entry: action, label: action, action }, breeder));
  // `onDelete` is read after the first `act` has ended, from the render that follows the choice.
  await act(async () => result.current.status.deletion.onDelete());
  expect(steps).toEqual(expected);
});
