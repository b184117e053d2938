/*
 * Tests the role form from the taps of a user to what reaches the service. The first test adds a
 * role and covers the missing name and a failing network; the second edits one and covers a
 * refusal followed by a success. Calls to the service and the alert are mocked, so the form's own
 * logic and its saving helpers run for real.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { UserService } from '#/api/users/UserService';
import { AppAlert } from '#/core/alerts';
import { RolesPermissions } from '#/ui/tables/RolesPermissions';
import { CreateRoles } from './CreateRoles';

const alert = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
/**
 * Both tests share this mock. The first leaves it uncalled, which lets the second still expect
 * that after its refusal.
 */
const closeModal = jest.fn();
const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
const handles = { closeModal };

test('a new role is sent with every right, once it has a name', async () => {
  // The request fails on purpose: what was sent can still be read from the call, and the form has
  // to stay open.
  const add = jest.spyOn(UserService, 'addRoles').mockRejectedValue(new Error('Network request failed'));
  render(<CreateRoles {...handles} />);
  fireEvent.press(screen.getByText('Save'));
  expect(await screen.findByText('Name id is required.')).toBeTruthy();
  expect(add).not.toHaveBeenCalled();

  fireEvent.changeText(screen.getByLabelText('Name'), 'Visitor');
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(add).toHaveBeenCalled());
  const { permissions, ...texts } = add.mock.lastCall?.[0] ?? {};
  expect(texts).toEqual({ display_name: 'Visitor', description: '' });
  // Comparing lists of entries checks the order of the rights as well, which comparing objects
  // would not.
  const keys = RolesPermissions.flatMap(({ Permissions }) => Permissions.map(({ type }) => type));
  expect(Object.entries(permissions ?? {})).toEqual(keys.map((key) => [key, false]));
  // The weak network of a barn must not cost the user all those ticks.
  expect(closeModal).not.toHaveBeenCalled();
});

test('an edited role keeps its other rights, and a refusal is no success', async () => {
  const edit = jest.spyOn(UserService, 'editRoles');
  // A refusal arrives with HTTP status 200, so the status within the data has to decide.
  edit.mockResolvedValueOnce({ status: 200, ok: true, data: { status: false, message: 'Not yours' } });
  edit.mockResolvedValueOnce({ status: 200, ok: true, data: { status: true } });
  // The last right is unknown to the table and must not be sent back.
  const permissions = ['health_view', 'health_edit', 'rockets_launch'];
  const role = { id: 3, display_name: 'Vet', permissions };
  // Editing reads the role anew before sending, and this answers that read.
  jest.spyOn(UserService, 'getRoles').mockResolvedValue({
    status: 200,
    ok: true,
    data: { roles: { data: [role], current_page: 1, last_page: 1 } as never },
  });
  render(<CreateRoles {...handles} roles={role} />);
  press('Health: Add/Edit');
  press('Reports: View');
  fireEvent.press(screen.getByText('Edit'));
  await waitFor(() => expect(alert).toHaveBeenLastCalledWith('Failed', 'Not yours'));
  expect(closeModal).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Edit'));
  await waitFor(() => expect(closeModal).toHaveBeenCalled());
  expect(alert).toHaveBeenLastCalledWith('Success', 'Roles Updated successfully...');
  const sent = edit.mock.lastCall?.[0];
  expect(sent?.id).toBe(3);
  const granted = Object.entries(sent?.permissions ?? {}).flatMap(([key, isGranted]) =>
    isGranted ? key : [],
  );
  // Health edit was ticked off, reports view was ticked on, and health view was left as it was.
  expect(granted).toEqual(['health_view', 'reports_view']);
});
