/*
 * Drives the hook through whole paths, from the open menu to the server's answer, with the
 * requests replaced by spies. The tests look at what the user would notice: the step that is open,
 * the alerts, and whether the lists are asked to reload. Each step is taken from result.current
 * anew, since the functions of an earlier render still hold the earlier step.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import type { Kit } from '#/api/kits/Kit';
import { KitService } from '#/api/kits/KitService';
import { AppAlert } from '#/core/alerts';
import { AppEventBus } from '#/core/events';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { useKitActions } from './useKitActions';

// The first kit that becomes a breeder brings the question for a rating, later than the tests wait.
jest.mock('#/core/rating/setReview', () => ({ setReview: jest.fn() }));

/**
 * The hook gets no litter of its own here, so the menu relies on the one that the kit brings.
 */
const litter = { id: 7, given_id: '12' };
const kit: Kit = { id: 3, given_id: '12-1', litter };
const accepted = { status: 200, ok: true, data: { status: true } };
/**
 * Its message is what the alerts are expected to repeat.
 */
const refused = { status: 422, ok: false, data: { message: 'It has left.' } };

const reload = jest.fn();
const publish = jest.spyOn(AppEventBus, 'publish');
const show = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});

// Clears the recorded calls but keeps the implementations, so show stays silent. A spy on
// KitService also keeps its last answer, which is why each test sets the answers it needs.
beforeEach(() => jest.clearAllMocks());

function openMenu(of: Kit = kit) {
  // Empty, because the entries chosen in these tests have no route; one that leads to a screen
  // would fail here.
  const navigation = {} as AppNavigation;
  const { result } = renderHook(() => useKitActions({ host: 'listing', navigation, reload }));
  act(() => void result.current.openMenu(of));
  return result;
}

test('a kit dies once its cause is saved, and the lists of litters hear of it', async () => {
  const died = jest.spyOn(KitService, 'died').mockResolvedValue(accepted);
  const actions = openMenu();
  act(() => actions.current.choose('Died'));
  // The first consent only leads to the form for the cause, so no request may have gone out yet.
  act(() => actions.current.confirm('Died'));
  expect(actions.current.step?.at).toBe('Cause of Death');
  expect(died).not.toHaveBeenCalled();

  // Stands for the form's afterSave, which reports that the cause is saved.
  await act(async () => actions.current.die());
  expect(died).toHaveBeenCalledWith(3);
  expect(reload).toHaveBeenCalledTimes(1);
  // Compares the whole list of events. With no updateLitter given, the hook reloads the kits and
  // publishes this one event itself.
  expect(publish.mock.calls).toEqual([['RefreshLitters', { type: 'Active' }]]);
  expect(actions.current.step).toBeNull();
});

test('a refused death leaves its form open, and can be saved again', async () => {
  // Refuses the first request and accepts those after it.
  const died = jest.spyOn(KitService, 'died').mockResolvedValueOnce(refused).mockResolvedValue(accepted);
  const actions = openMenu();
  act(() => actions.current.choose('Died'));
  act(() => actions.current.confirm('Died'));
  // The step goes back to what it was before saving, so the form stays and die can be called
  // again.
  await act(async () => expect(await actions.current.die()).toBe(false));
  expect(actions.current.step?.at).toBe('Cause of Death');
  await act(async () => expect(await actions.current.die()).toBe(true));
  expect(died).toHaveBeenCalledTimes(2);
  expect(actions.current.step).toBeNull();
});

test('a cause that is saved late leaves the form of the next kit open', async () => {
  const died = jest.spyOn(KitService, 'died').mockResolvedValue(accepted);
  const actions = openMenu();
  act(() => actions.current.choose('Died'));
  act(() => actions.current.confirm('Died'));
  // Kept from the render in which kit 3 was open, as a form still saving would hold it.
  const { die } = actions.current;
  act(() => actions.current.close());
  act(() => void actions.current.openMenu({ ...kit, id: 4 }));
  act(() => actions.current.choose('Sell'));
  // The late death is sent for kit 3, but the step now holds another kit object, so neither the
  // start nor the end of saving may touch it.
  await act(async () => die());
  expect(died).toHaveBeenCalledWith(3);
  expect(actions.current.step).toMatchObject({ at: 'Sell', kit: { id: 4 } });
});

test('the extra button deletes in place of culling, and a refusal changes nothing', async () => {
  const remove = jest.spyOn(KitService, 'delete').mockResolvedValue(refused);
  const actions = openMenu();
  act(() => actions.current.choose('Cull'));
  // The change confirmed differs from the step, as with the dialog's extra button: 'Delete' is
  // sent although step.at is 'Cull'.
  await act(async () => actions.current.confirm('Delete'));
  expect(remove).toHaveBeenCalledWith(3);
  expect(show).toHaveBeenCalledWith('Failed', 'It has left.');
  expect(reload).not.toHaveBeenCalled();
  // Unlike the form of a death, a refused question closes.
  expect(actions.current.step).toBeNull();
});

test('a kit becomes a breeder only when the answer holds one', async () => {
  // The request succeeds but brings no breeder, which has to count as a refusal.
  const promote = jest.spyOn(KitService, 'makeBreeder').mockResolvedValue({ ...accepted, data: {} });
  const actions = openMenu();
  act(() => actions.current.choose('Breeder'));
  await act(async () => actions.current.confirm('Breeder'));
  expect(reload).not.toHaveBeenCalled();

  promote.mockResolvedValue({ ...accepted, data: { breeder: { id: 9, name: 'Acorn' } as Breeder } });
  // The refusal has set the step to null, so the menu must be opened again.
  act(() => void actions.current.openMenu(kit));
  act(() => actions.current.choose('Breeder'));
  await act(async () => actions.current.confirm('Breeder'));
  expect(reload).toHaveBeenCalledTimes(1);
  expect(publish).toHaveBeenCalledWith('LitterEvents', { type: 'Active' });
});

// The columns are the case's name, the buyer's email, the answers to the sale and to the transfer,
// whether the kit ends up sold, the expected transfer calls, and the one expected alert. In the
// third case the transfer is refused but the result is still true, because the sale stands and
// must not be repeated.
test.each([
  ['sold', undefined, accepted, accepted, true, [], ['Success', '12-1 has been sold.']],
  [
    'transferred',
    'ann@x.test',
    accepted,
    accepted,
    true,
    [[3, 'ann@x.test']],
    ['Success', '12-1 has been transferred.'],
  ],
  [
    'sold, but not transferred',
    'ann@x.test',
    accepted,
    refused,
    true,
    [[3, 'ann@x.test']],
    ['Success', "12-1 has been sold, but couldn't be transferred: It has left."],
  ],
  [
    'refused',
    'ann@x.test',
    refused,
    accepted,
    false,
    [],
    ['Failed', 'Something wrong From Api \n It has left.'],
  ],
])('a kit is %s', async (_what, email, sale, transfer, isSold, transfers, told) => {
  const sell = jest.spyOn(KitService, 'sold').mockResolvedValue(sale);
  const send = jest.spyOn(KitService, 'transfer').mockResolvedValue(transfer);
  const actions = openMenu();
  act(() => actions.current.choose('Sell'));
  await act(async () => expect(await actions.current.sell(email, '25')).toBe(isSold));
  expect(sell).toHaveBeenCalledWith(3, '25');
  // Empty without an email, and also when the sale itself is refused, since the transfer comes
  // second.
  expect(send.mock.calls).toEqual(transfers);
  // Exactly one alert in every case: a transfer's message takes the place of the sale's.
  expect(show.mock.calls).toEqual([told]);
  expect(reload).toHaveBeenCalledTimes(isSold ? 1 : 0);
});

test('a kit without a litter has no menu', () => {
  // Neither the hook nor the kit has a litter, so an alert is shown and the step stays null.
  const actions = openMenu({ id: 4 });
  expect(actions.current.step).toBeNull();
  expect(show).toHaveBeenCalledWith('Failed', 'There is no litter associated with this kit');
});
