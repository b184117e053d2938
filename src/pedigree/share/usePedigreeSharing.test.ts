/*
 * Takes the sharing hook through its e-mail dialog and its public link, with alerts, the external
 * opener and the e-mail request replaced. `email` opens the dialog, types an address, saves and
 * returns the dialog as it then stands, so the tests can compare it with what was sent and told.
 */
import { act, renderHook } from '@testing-library/react-native';

import { BreederService } from '#/api/breeders/BreederService';
import { showAlert } from '#/platform/alert';
import { openExternal } from '#/platform/openExternal';
import { usePedigreeSharing } from './usePedigreeSharing';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/openExternal', () => ({ openExternal: jest.fn(async () => {}) }));

const send = jest.spyOn(BreederService, 'emailPedigrees');

async function email(address: string) {
  const view = renderHook(() => usePedigreeSharing({ id: 5, isKit: false, isTab: false }));
  // Each step has its own `act`, because `onSave` must come from the render that already knows the
  // typed address. Within a single `act` it would still check the empty one.
  await act(async () => view.result.current.openEmail());
  await act(async () => view.result.current.emailDialog.onChangeText(address));
  await act(async () => view.result.current.emailDialog.onSave());
  return view.result.current.emailDialog;
}

// Clears the recorded calls but keeps the implementations given to the mocks.
beforeEach(() => jest.clearAllMocks());

// The leading space alone makes the second address invalid: it is not trimmed, and the field keeps
// it as typed.
test.each([
  ['', 'Please enter an email address'],
  [' jo@farm.org', 'Please enter a valid email address'],
])('nothing is sent to "%s"', async (address, error) => {
  expect(await email(address)).toMatchObject({ visible: true, value: address, error });
  expect(send).not.toHaveBeenCalled();
});

// The first message must keep its spelling, since the hook looks for exactly that text and
// replaces it with its own. Another message is shown unchanged, and a refusal shows the error of
// the field.
test.each([
  [
    200,
    { message: 'Done. Successfuly sent the pedigree to you' },
    'Email Sent',
    /will be sent to your email/,
  ],
  [200, { message: 'Sent tomorrow.' }, 'Email Sent', /^Sent tomorrow\.$/],
  [422, { errors: { email: ['Nobody lives there.'] } }, 'Failed', /^Nobody lives there\.$/],
])('the answer %i %j is told', async (status, data, title, message) => {
  send.mockResolvedValue({ status, ok: status === 200, data: data as never });
  const dialog = await email('jo@farm.org');
  expect(send).toHaveBeenCalledWith('admin/breeders/5/pdf/email', { email: 'jo@farm.org', id: 5 });
  expect(showAlert).toHaveBeenCalledWith(
    expect.objectContaining({ title, message: expect.stringMatching(message) }),
  );
  // After a refusal the address can be corrected.
  expect(dialog).toMatchObject({ visible: status !== 200, value: status === 200 ? '' : 'jo@farm.org' });
});

// The slash in the token is encoded as %2F, so the token stays one segment of the path.
test("a kit's public page has its own address", async () => {
  const { result } = renderHook(() => usePedigreeSharing({ id: 8, isKit: true, isTab: false, token: 'a/b' }));
  await act(async () => result.current.publicLink());
  expect(openExternal).toHaveBeenCalledWith(expect.stringMatching(/\/p\/k\/a%2Fb$/));
});
