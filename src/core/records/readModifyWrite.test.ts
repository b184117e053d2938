import { accepted, type Answer } from '#/core/requests/Answer';
import { get, post, put } from '#/core/requests/endpoints';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { showAlert } from '#/platform/alert';
import { platformFetch } from '#/platform/http';
import { applyEdit } from './applyEdit';
import type { Edit } from './Edit';
import { readModifyWrite } from './readModifyWrite';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

type Doe = { name: string; cage: string; weights: unknown[] };
const one = { id: 1, w: 8 };
const two = { id: 2, w: 9 };
const three = { id: 3, w: 10 };

test.each<[string, Edit<Doe>, Partial<Doe>, Partial<Doe>]>([
  [
    'an untouched member stays as another device has left it',
    { from: { name: 'Ada', cage: 'A1' }, to: { name: 'Ava', cage: 'A1' } },
    { name: 'Ada', cage: 'B2' },
    { name: 'Ava', cage: 'B2' },
  ],
  [
    'both have added an entry',
    { from: { weights: [one] }, to: { weights: [two, one] } },
    { weights: [three, one] },
    { weights: [two, three, one] },
  ],
  [
    'mine is removed, theirs changed',
    { from: { weights: [one, two] }, to: { weights: [two] } },
    { weights: [one, { id: 2, w: 11 }] },
    { weights: [{ id: 2, w: 11 }] },
  ],
  [
    'theirs is removed, mine changed',
    { from: { weights: [one, two] }, to: { weights: [{ id: 1, w: 7 }, two] } },
    { weights: [one] },
    { weights: [{ id: 1, w: 7 }] },
  ],
  [
    'entries without an id, in an order of my own',
    { from: { weights: ['a', 'b', 'c'] }, to: { weights: ['c', 'a'] } },
    { weights: ['a', 'b', 'c', 'd'] },
    { weights: ['c', 'd', 'a'] },
  ],
])('%s', (_name, edit, newest, expected) => {
  expect(applyEdit(newest as Doe, edit)).toEqual(expected);
});

const record = 'doe 5';

test('a day that was entered is sent as the account writes it by now, one that was not as it came', async () => {
  const user = { date_format_js: 'DD/MM/YYYY', date_format_js_short: 'DD/MM' };
  const headers = { 'content-type': 'application/json' };
  jest
    .mocked(platformFetch)
    .mockImplementation(async () => new Response(JSON.stringify({ user }), { headers }));
  Object.assign(GlobalSettings, { DateFormat: 'MM/DD/YYYY' });
  const stored = { born: '03/02/2026', name: 'Ada' };
  const send = (body: object) => put<object>('admin/does/5', body);
  const sent = () => JSON.parse(String(jest.mocked(platformFetch).mock.lastCall?.[1]?.body)) as object;
  const save = (change: object) =>
    readModifyWrite({ record, ask: async () => accepted(stored), send }, (newest) => ({
      ...newest,
      ...change,
    }));
  await save({ name: 'Ava' });
  expect(platformFetch).toHaveBeenCalledTimes(1);
  await save({ acquired: { iso: '2026-02-13' } });
  expect(sent()).toMatchObject({ ...stored, acquired: '13/02/2026' });
  expect(GlobalSettings.DateFormat).toBe('DD/MM/YYYY');
});

test('each save hears that there is no network, also after the lists have said so', async () => {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(false);
  jest.mocked(platformFetch).mockRejectedValue(new TypeError('Network request failed'));
  const told = async (request: () => Promise<unknown>) => {
    jest.mocked(showAlert).mockClear();
    await expect(request()).rejects.toThrow();
    await new Promise((resolve) => setTimeout(resolve));
    return jest.mocked(showAlert).mock.calls.length;
  };
  const read = () => get<object>('admin/does/5');
  const save = () =>
    readModifyWrite({ record, ask: read, send: async () => accepted({}) }, (newest) => newest);
  const add = () => post('admin/does', { born: { iso: '2026-02-13' } });
  expect([await told(read), await told(read), await told(save), await told(add)]).toEqual([1, 0, 1, 1]);
});

test('without the newest record nothing is sent', async () => {
  const send = jest.fn(async () => accepted({}));
  const save = (ask: () => Promise<Answer<Doe>>) => readModifyWrite({ record, ask, send }, (doe) => doe);
  const message = { message: 'Not found' } as unknown as Doe;
  expect((await save(async () => ({ status: 403, ok: false, data: null }))).ok).toBe(false);
  expect((await save(async () => accepted(message))).ok).toBe(false);
  await expect(save(() => Promise.reject(new Error('No network')))).rejects.toThrow();
  expect(send).not.toHaveBeenCalled();
});

test('of two saves at once, the second begins with what the first has left, also when that has failed', async () => {
  let stored: Doe = { name: 'Ada', cage: 'A1', weights: [] };
  const save = (change: Partial<Doe>) =>
    readModifyWrite(
      {
        record,
        ask: async () => accepted(stored),
        async send(doe: Doe) {
          if (!doe.name) throw new Error('No network');
          stored = doe;
          return accepted(doe);
        },
      },
      (newest) => ({ ...newest, ...change }),
    );
  const failed = save({ name: '' });
  const saves = [save({ cage: 'B2' }), save({ weights: [one] })];
  await expect(failed).rejects.toThrow();
  await Promise.all(saves);
  expect(stored).toEqual({ name: 'Ada', cage: 'B2', weights: [one] });
});
