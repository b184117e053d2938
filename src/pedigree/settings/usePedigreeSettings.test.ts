/*
 * Drives the settings form against a mocked account and a mocked save, while the global settings
 * are real. `open` puts the same settings into the globals and the account, then `run` performs
 * one step at a time on the newest form. The tests compare what was sent, what the globals hold
 * and what the form still shows.
 */
import { act, renderHook } from '@testing-library/react-native';

import { BreederService } from '#/api/breeders/BreederService';
import { SettingsService } from '#/api/settings/SettingsService';
import { AppAlert } from '#/core/alerts';
import { accepted } from '#/core/requests/Answer';
import { GlobalSettings, setPedigreeSettings } from '#/core/settings/GlobalSettings';
import type { PedigreeSettings } from '#/core/settings/PedigreeSettings';
import type { User } from '#/core/settings/UserSettings';
import { usePedigreeSettings } from './usePedigreeSettings';

function open(settings: PedigreeSettings, isAccepted = true) {
  setPedigreeSettings(settings);
  jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  const user = { id: 7, pedigree_settings: settings } as User;
  jest.spyOn(SettingsService, 'getSettings').mockResolvedValue(accepted({ user }));
  const send = jest
    .spyOn(BreederService, 'savePedigreeSettings')
    .mockResolvedValue({ status: isAccepted ? 200 : 422, ok: isAccepted, data: {} });
  const onSave = jest.fn();
  const view = renderHook(() => usePedigreeSettings(onSave));
  // The form is read when the step starts, so each step sees the state left by the one before. A
  // form kept from an earlier render would still hold the old entries.
  const run = (step: (form: ReturnType<typeof usePedigreeSettings>) => unknown) =>
    act(async () => void (await step(view.result.current)));
  return { send, onSave, run, form: () => view.result.current };
}

afterEach(() => jest.restoreAllMocks());

test('choices reach the pedigrees once the server has them, with what the app does not know', async () => {
  const before = { generations: '6', layout: 'horizontal', paper: 'A4', toggles: { photo: true } };
  const { send, onSave, run } = open(before);
  await run((form) => form.onChange({ layout: 'vertical' }));
  await run((form) => form.toggleSwitch('legs'));
  // `toBe` compares identity: until the save, the global object has not even been replaced by an
  // equal one.
  expect(GlobalSettings.PedigreeSettings).toBe(before);
  await run((form) => form.saveContent());
  // The text '6' is sent as the number 6, and `paper` passes through untouched. `legs` was missing
  // from existing toggles, which counts as hidden, so switching it gives true.
  const after = { generations: 6, layout: 'vertical', paper: 'A4', toggles: { photo: true, legs: true } };
  expect(send).toHaveBeenCalledWith(expect.anything(), after);
  expect(GlobalSettings.PedigreeSettings).toEqual(after);
  expect(onSave).toHaveBeenCalledTimes(1);
});

test('settings that the server refuses stay in the form', async () => {
  const { onSave, run, form } = open({ generations: 4, border_type: 'v1' }, false);
  await run((now) => now.onChange({ border_type: 'v3' }));
  await run((now) => now.saveStyle());
  expect(onSave).not.toHaveBeenCalled();
  expect(GlobalSettings.PedigreeSettings.border_type).toBe('v1');
  expect(form().settings.border_type).toBe('v3');
});

test('the number of generations must be chosen where it can be, and everything shows until something is hidden', async () => {
  const { send, run, form } = open({});
  await run((now) => now.saveContent());
  expect(form().generationError).toBe('Select a generation.');
  expect(send).not.toHaveBeenCalled();
  await run((now) => now.toggleSwitch('photo'));
  // Without any toggles all fields count as shown, so the first switch hides `photo` and writes
  // the others as true.
  expect(form().settings.toggles).toMatchObject({ photo: false, legs: true });
  await run((now) => now.onChange({ generations: 3 }));
  // The failed save is still remembered here; the error goes because there is now a number.
  expect(form().generationError).toBeUndefined();
});
