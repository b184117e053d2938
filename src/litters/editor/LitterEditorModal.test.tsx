import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { Litter } from '#/api/litters/Litter';
import { platformFetch } from '#/platform/http';
import { LitterEditorModal } from './LitterEditorModal';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/core/settings/askSettings');
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const [boone, ivy] = [
  { id: 6, name: 'Boone', sex: 'buck' },
  { id: 5, name: 'Ivy', sex: 'doe' },
];
const litter = {
  id: 7,
  given_id: 'A7',
  parents: [boone, ivy],
  kits_amount: 6,
  kits_live: 0,
  born: '03/01/2026',
  bred: '',
  survival_rate: 80,
} as Litter;

const updateLitterInfo = jest.fn();
const closeModal = jest.fn();
const save = () => act(async () => fireEvent.press(screen.getByText('Save')));

function open(change: Partial<Litter> = {}) {
  const headers = { 'content-type': 'application/json' };
  jest
    .mocked(platformFetch)
    .mockReset()
    .mockImplementation(async (_, init) => new Response(init?.body ?? JSON.stringify(litter), { headers }));
  render(
    <LitterEditorModal
      closeModal={closeModal}
      litter={{ ...litter, ...change }}
      updateLitterInfo={updateLitterInfo}
    />,
  );
}

test('the whole record goes back with what was changed, and to whoever shows it', async () => {
  open();
  fireEvent.changeText(screen.getByLabelText('Cage'), 'B4');
  await save();
  const [ask, put] = jest.mocked(platformFetch).mock.calls;
  expect(ask?.[0]).toMatch('admin/litters/7');
  const body = JSON.parse(String(put?.[1]?.body)) as object;
  const changed = { cage: 'B4', father_id: 6, mother_id: 5, born: '03/01/2026', bred: null };
  expect(body).toMatchObject({ ...litter, ...changed });
  expect(closeModal).toHaveBeenCalledTimes(1);
  expect(updateLitterInfo).toHaveBeenCalledWith(
    expect.objectContaining({ ...changed, parents: [boone, ivy] }),
  );
});

test('a litter whose parents nobody knows can be corrected, but needs its ID', async () => {
  open({ parents: [] });
  fireEvent.changeText(screen.getByLabelText('Litter ID'), '');
  await save();
  expect(screen.getByText('Litter id is required.')).toBeTruthy();
  expect(platformFetch).not.toHaveBeenCalled();
  fireEvent.changeText(screen.getByLabelText('Litter ID'), 'A8');
  await save();
  expect(jest.mocked(platformFetch).mock.lastCall?.[1]?.method).toBe('PUT');
});
