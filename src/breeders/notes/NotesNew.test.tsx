import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { BreederService } from '#/api/breeders/BreederService';
import type { Litter } from '#/api/litters/Litter';
import { LitterService } from '#/api/litters/LitterService';
import { AppAlert } from '#/core/alerts';
import { NotesNew } from './NotesNew';

const accepted = <Data,>(data: Data) => ({ status: 200, ok: true, data });
const refused = { status: 422, ok: false, data: { message: 'Not now' } as never };

const litter = { id: 7, given_id: 'L7', new_notes: [{ id: 1, value: 'Nest is dry' }] } as Litter;
const breeder = { id: 4, name: 'Acorn', new_notes: [{ id: 2, value: 'Calm' }] } as Breeder;

const press = async (name: string) => {
  await act(async () => void fireEvent.press(screen.getAllByText(name).at(-1)!));
  await act(async () => void jest.runAllTimers());
};
const openMenu = async (text: string) => {
  await act(async () => void fireEvent.press(screen.getByLabelText(`Menu of ${text}`)));
  await act(async () => void jest.runAllTimers());
};

let told: jest.SpyInstance;
beforeEach(() => {
  jest.useFakeTimers();
  told = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  jest.spyOn(LitterService, 'getLitter').mockResolvedValue(accepted(litter));
});
afterEach(() => jest.restoreAllMocks());

test('a note that the server refuses to delete stays, and so does a text that it refuses to save', async () => {
  const update = jest.spyOn(LitterService, 'update').mockResolvedValue(refused);
  const afterSave = jest.fn();
  render(<NotesNew afterSave={afterSave} litter={litter} />);
  await openMenu('Nest is dry');
  await press('Delete');
  await press('Delete');
  expect(update).toHaveBeenCalledTimes(1);
  expect(told).toHaveBeenLastCalledWith('Failed', 'Not now');
  expect(screen.getByText('Nest is dry')).toBeTruthy();

  await openMenu('Nest is dry');
  await press('Edit');
  fireEvent.changeText(screen.getByDisplayValue('Nest is dry'), 'Nest is wet');
  await press('Save');
  expect(screen.getByDisplayValue('Nest is wet')).toBeTruthy();
  expect(afterSave).not.toHaveBeenCalled();

  const saved = { ...litter, new_notes: [{ id: 1, value: 'Nest is wet' }] };
  update.mockResolvedValue(accepted(saved));
  await press('Save');
  expect(told).toHaveBeenLastCalledWith('Success', 'Note saved successfully.');
  expect(screen.getByText('Nest is wet')).toBeTruthy();
  expect(afterSave).toHaveBeenCalledTimes(1);
});

test("a breeder's litter note is saved in its litter", async () => {
  jest.spyOn(BreederService, 'getBreeder').mockResolvedValue(accepted(breeder));
  const other = { id: 8, given_id: 'L8', new_notes: [] as Litter['new_notes'] } as Litter;
  const ask = jest.spyOn(BreederService, 'getLittersByBreeder').mockResolvedValue(accepted([other, litter]));
  const update = jest
    .spyOn(LitterService, 'update')
    .mockResolvedValue(accepted({ ...litter, new_notes: [] }));
  render(<NotesNew breeder={breeder} />);
  await act(async () => {});
  expect(screen.getByText('Calm')).toBeTruthy();
  await press('Litter Notes');
  await openMenu('Nest is dry');
  await press('Delete');
  ask.mockResolvedValue(accepted([other]));
  await press('Delete');
  expect(update).toHaveBeenCalledWith({ ...litter, new_notes: [], notes: '[]', is_notes_update: 1 });
  expect(screen.queryByText('Nest is dry')).toBeNull();
  expect(ask).toHaveBeenCalledTimes(2);
});
