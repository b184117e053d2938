import { act, renderHook } from '@testing-library/react-native';

import type { Contact } from '#/api/finance/Contact';
import { LedgerService } from '#/api/finance/LedgerService';
import { AppAlert } from '#/core/alerts';
import { useContactForm } from './useContactForm';

const alert = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
const onSaved = jest.fn();

async function open(contact?: Contact) {
  const { result } = renderHook(() => useContactForm({ contact, onSaved }));
  return () => result.current;
}

test('a new contact needs a name alone, and keeps its entries when the server objects', async () => {
  const add = jest.spyOn(LedgerService, 'addNewContact');
  const errors = { email: ['The email has already been taken.'] };
  add.mockResolvedValueOnce({ status: 422, ok: false, data: { errors, message: 'Invalid' } as never });
  const form = await open();
  expect(form().canSave).toBe(false);
  await act(async () => form().change({ name: 'Ada' }));
  expect(form().canSave).toBe(true);
  await act(async () => form().save());
  expect(add).toHaveBeenCalledWith(
    expect.objectContaining({ name: 'Ada', type: 'lead', country: '', state: '', zip_code: '' }),
  );
  expect(form().errors.email).toBe(errors.email[0]);
  expect(alert).toHaveBeenCalledWith('Failed', errors.email[0]);
  expect(form()).toMatchObject({ isSaving: false, draft: { name: 'Ada' } });
  expect(onSaved).not.toHaveBeenCalled();
});

test('another country takes the state away and tells when it has none', async () => {
  const update = jest
    .spyOn(LedgerService, 'updateContact')
    .mockResolvedValue({ status: 200, ok: true, data: null });
  const contact = {
    id: 3,
    name: 'Ada',
    type: 'vendor',
    country: 'Wisconsin Territory',
    state: 'Iowa',
  } as Contact;
  const answer = { status: 200, ok: true, data: { contacts: [contact] } };
  jest.spyOn(LedgerService, 'getContacts').mockResolvedValue(answer);
  const form = await open(contact);
  await act(async () => form().save());
  expect(update).toHaveBeenLastCalledWith(
    expect.objectContaining({ id: 3, country: 'Wisconsin Territory', state: 'Iowa' }),
  );

  await act(async () => form().chooseCountry('Greenland'));
  expect(form().draft.state).toBe('');
  expect(form().stateError).toBe('State data for this country is not available.');
  await act(async () => form().chooseCountry('Canada'));
  expect(form().stateError).toBeUndefined();
  const states = await form().findStates('Canada');
  expect(states).toContainEqual({ name: 'Ontario' });
});
