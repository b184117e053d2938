/*
 * Checks the user form hook through what it hands to UserService, AppAlert and its two callbacks.
 * The service methods are spied on and answer with made-up data. Each test opens the form, changes
 * it and saves, then looks at the errors or at the calls.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { SubUser } from '#/api/users/SubUser';
import { UserService } from '#/api/users/UserService';
import { AppAlert } from '#/core/alerts';
import { useUserForm } from './useUserForm';

const alert = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
const add = jest.spyOn(UserService, 'addUser');
const edit = jest.spyOn(UserService, 'editUser');
const [afterSave, closeModal] = [jest.fn(), jest.fn()];
const answer = (data: object) => ({ status: 200, ok: true, data });
const role = { id: 7, display_name: 'Barn hand' };

// Clears the recorded calls but keeps the implementations, so the alert stays a no-op in each
// test.
beforeEach(() => jest.clearAllMocks());

function open(users?: SubUser) {
  const handles = { afterSave, closeModal };
  const { result } = renderHook(() => useUserForm({ users, ...handles }));
  // A getter, since result.current is replaced with each render; a form kept from before a change
  // would save the old draft.
  return () => result.current;
}

test.each([
  [{}, { name: 'Name is required.', role: 'Role is required.', email: 'The Email field is required.' }],
  [
    { first_name: ' ', role, email: 'ada@barn.org' },
    { name: 'Name is required.', role: '', email: '' },
  ],
  [
    { first_name: 'Ada', email: 'ada@barn.org' },
    { name: '', role: 'Role is required.', email: '' },
  ],
  [
    { first_name: 'Ada', role, email: 'ada@barn' },
    { name: '', role: '', email: 'Please enter a valid email address.' },
  ],
])('%j is not sent', async (entries, errors) => {
  const form = open();
  await act(async () => form().change(entries));
  await act(async () => form().save());
  expect(form().errors).toEqual(errors);
  expect(add).not.toHaveBeenCalled();
});

test('a refused invitation keeps its entries, and is sent without what was never filled in', async () => {
  add.mockResolvedValueOnce(answer({ status: false, message: 'This user has already been invited.' }));
  add.mockResolvedValueOnce(answer({ status: true }));
  const form = open();
  await act(async () => form().change({ first_name: 'Ada', role, email: 'ada@barn.org' }));
  await act(async () => form().save());
  expect(alert).toHaveBeenLastCalledWith('Failed', 'This user has already been invited.');
  expect(closeModal).not.toHaveBeenCalled();

  // Nothing is entered again: the draft of the refused save is sent a second time.
  await act(async () => form().save());
  const body = { email: 'ada@barn.org', first_name: 'Ada', role_id: 7, send_invite: false };
  // In JSON text undefined members vanish, so last_name and phone must not have become null or
  // empty strings. The order of the members counts as well.
  expect(JSON.stringify(add.mock.lastCall)).toBe(JSON.stringify([body]));
  expect(alert).toHaveBeenLastCalledWith('Success', 'User created successfully...');
  expect([afterSave, closeModal].map((done) => done.mock.calls.length)).toEqual([1, 1]);
});

test('a user whose role is unknown stays in it, and the invitation is told apart from its repetition', async () => {
  edit.mockResolvedValue(answer({ status: true }));
  const texts = { email: 'wes@barn.org', first_name: 'Wes', last_name: 'Ashby', phone: null };
  // The name of the role is left out, so the draft's role is id 99 without a name, which is still
  // enough to save.
  const wes: SubUser = { id: 4, name: 'Wes Ashby', ...texts, role_id: 99, is_invited: 1, user_id: null };
  jest.spyOn(UserService, 'getRoles').mockResolvedValue(answer({ roles: [] }));
  const users = { data: [wes], current_page: 1, last_page: 1 };
  jest.spyOn(UserService, 'getUser').mockResolvedValue(answer({ users }));
  const form = open(wes);
  // is_invited 1 starts send_invite as true; the edit then sends false while is_invited itself
  // stays 1.
  expect(form().draft.send_invite).toBe(true);
  await act(async () => form().change({ send_invite: false }));
  await act(async () => form().save());
  expect(edit).toHaveBeenCalledWith({ id: 4, ...texts, role_id: 99, is_invited: 1, send_invite: false });
});
