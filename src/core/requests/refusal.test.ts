import { AppAlert } from '#/core/alerts';

import { alertRefusal, isRefused } from './refusal';

const answer = (status: number, data: unknown) => ({ status, ok: status >= 200 && status < 300, data });

test.each<[string, Parameters<typeof isRefused>[0], string | false | undefined]>([
  // What the user is told; false when the answer is accepted, undefined when the client has spoken.
  ['a body with a message', answer(200, { message: 'Sent' }), false],
  ['an accepted deletion without a body', answer(200, null), false],
  ['empty errors', answer(200, { errors: {}, status: 1 }), false],
  ['errors', answer(200, { errors: { tattoo: ['Taken', 'Short'], name: ['Empty'] } }), 'Taken'],
  ['errors inside data', answer(200, { data: { errors: { name: 'Empty' } } }), 'Empty'],
  ['errors without a text', answer(422, { errors: { name: [] }, message: 'Invalid' }), 'Invalid'],
  ['status false', answer(200, { status: false, message: 'No' }), 'No'],
  ['success false', answer(200, { success: false }), 'Sorry'],
  ['403 with a message', answer(403, { message: 'Forbidden' }), 'Forbidden'],
  ['404', answer(404, null), undefined],
  ['500', answer(500, { message: 'SQL' }), undefined],
  ['no answer', null, undefined],
])('%s', (_name, given, told) => {
  const show = jest.spyOn(AppAlert, 'show').mockReset();
  expect(isRefused(given)).toBe(told !== false);
  if (told === false) return;
  alertRefusal(given, 'Sorry');
  expect(show.mock.calls).toEqual(told === undefined ? [] : [['Failed', told]]);
});
