import { act, renderHook } from '@testing-library/react-native';

import { SettingsService } from '#/api/settings/SettingsService';
import { AppEventBus, EventSubscription } from '#/core/events';
import { accepted } from '#/core/requests/Answer';
import type { BreedChain } from '#/core/settings/BreedChain';
import { storeSettings } from '#/core/settings/currentSettings';
import type { User, UserSettings } from '#/core/settings/UserSettings';
import { showAlert } from '#/platform/alert';

import { chosenChain, chainsOf, digestOf, treatmentOf } from './chainDraft';
import { useScheduleSettings } from './useScheduleSettings';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));

const weigh = { id: 11, name: 'Weigh', days: 21, icon: 'fa-balance-scale bg-yellow' };
const breed = { id: 10, name: 'Breed', days: 0, icon: 'fa-venus-mars bg-blue original' };
const known = {
  user: { id: 7, name: 'Ann', digest_day: 0, active_breed_chains_id: 99, active_litter_chain_id: 3 },
  chains: [{ id: 1, name: 'Default', items: [weigh, breed] }],
  litter_chains: [2, 3].map((id) => ({ id, name: `Litter ${id}`, items: [] })),
  treatment_chains: [{ id: 4, name: 'Mites', items: [], data: { dosage_value: 2 } }],
} as unknown as UserSettings & { user: User; chains: BreedChain[] };

const ask = jest.spyOn(SettingsService, 'getSettings');
const save = jest.spyOn(SettingsService, 'save');
const saveTreatment = jest.spyOn(SettingsService, 'updateChainTreatment');
const sent = () => save.mock.lastCall?.[0];

async function open() {
  await storeSettings(known);
  const onSaved = jest.fn();
  const { result } = renderHook(() => useScheduleSettings(onSaved));
  const run = (step: (settings: typeof result.current) => void) =>
    act(async () => {
      step(result.current);
      await new Promise((done) => setTimeout(done));
    });
  await run(() => {});
  const shown = <Value>(read: (...known: Parameters<typeof digestOf>) => Value) => {
    const { account, draft } = result.current;
    if (!account) throw new Error('The settings have not been read');
    return read(account, draft);
  };
  return { onSaved, run, shown };
}

beforeEach(() => {
  jest.clearAllMocks();
  ask.mockResolvedValue(accepted(known));
  save.mockResolvedValue(accepted({ success: ['Saved'], features: [] }));
  saveTreatment.mockResolvedValue(accepted({}));
});

test('a new task takes its place in the chain, outlives news from the server, and goes with the next save', async () => {
  const { run, shown, onSaved } = await open();
  const names = () => shown((...now) => chosenChain(...now, 'breeder'))?.items.map(({ name }) => name);
  await run(({ addItem }) =>
    addItem('breeder', 1, { id: 'new_5', name: 'Check', days: 14, icon: 'fa-check bg-maroon' }),
  );
  await run(({ removeItem }) => removeItem('breeder', 1, weigh));
  expect(names()).toEqual(['Breed', 'Check']);
  expect(save).not.toHaveBeenCalled();

  // Another device has given the chain another name, and a task.
  const nest = { id: 12, name: 'Nest box', days: 28, icon: 'fa-inbox bg-purple' };
  const [chain] = known.chains;
  const newest = { ...known, chains: [{ ...chain!, name: 'Meat', items: [weigh, breed, nest] }] };
  ask.mockResolvedValue(accepted(newest));
  await storeSettings(newest);
  await run(() => AppEventBus.publish(EventSubscription.ScheduleSettingsEvent));
  expect(shown((...now) => chainsOf(...now, 'breeder'))[0]?.name).toBe('Meat');
  expect(names()).toEqual(['Breed', 'Check', 'Nest box']);

  await run((settings) => settings.save());
  expect(sent()).toMatchObject({
    id: 7,
    name: 'Ann',
    active_breed_chains_id: 1,
    active_litter_chain_id: 3,
    active_treatment_chain_id: 4,
  });
  expect(sent()?.breedchains?.[1]?.days).toEqual({ 10: '0', new_5: '14', 12: '28' });
  expect(Object.keys(sent()?.breedchains ?? {})).toEqual(['1', '2', '3', '4']);
  expect(onSaved).toHaveBeenCalledTimes(1);
});

test('a changed task is saved at once, and a failure leaves it for the next save', async () => {
  const { run, shown, onSaved } = await open();
  save.mockRejectedValueOnce(new Error('Network request failed'));
  await run(({ editItem }) => editItem('breeder', 1, { ...weigh, days: 28 }));
  expect(sent()?.breedchains?.[1]?.days[11]).toBe('28');
  expect(onSaved).not.toHaveBeenCalled();

  await run(() => AppEventBus.publish(EventSubscription.ScheduleSettingsEvent));
  expect(shown((...now) => chosenChain(...now, 'breeder'))?.items[1]?.days).toBe(28);
});

test.each([
  [undefined, '0'],
  [{ isOn: true, day: '-1' }, '-1'],
  [{ isOn: true, day: '5' }, '5'],
  [{ isOn: false, day: '5' }, -1],
])('the digest %p is saved as %p', async (digest, expected) => {
  const { run, shown } = await open();
  expect(shown(digestOf)).toEqual({ isOn: true, day: '0' });
  await run(({ change }) => change({ digest }));
  await run((settings) => settings.save());
  expect(sent()?.digest_day).toBe(expected);
});

test('nothing counts as saved when the server refuses the treatment', async () => {
  const { run, shown, onSaved } = await open();
  const treatment = () => shown((...now) => treatmentOf(chosenChain(...now, 'treatment'), now[1]));
  expect(treatment()).toMatchObject({ dosage_value: '2', medication: '' });
  await run(({ change }) => change({ treatment: { medication: 'Ivermectin' } }));
  saveTreatment.mockResolvedValueOnce({
    status: 422,
    ok: false,
    data: { errors: { data: ['Too much'] } },
  } as never);
  await run((settings) => settings.save());
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ title: 'Failed', message: 'Too much' }));
  expect(save).not.toHaveBeenCalled();

  await run((settings) => settings.save());
  expect(saveTreatment.mock.lastCall).toEqual([
    4,
    { name: 'Mites', data: expect.objectContaining({ dosage_value: '2', medication: 'Ivermectin' }) },
  ]);
  expect(onSaved).toHaveBeenCalledTimes(1);
});
