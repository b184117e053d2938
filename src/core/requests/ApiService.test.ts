import { showAlert } from '#/platform/alert';
import { apiBaseUri } from '#/platform/buildSettings';
import { reportMessage } from '#/platform/crashReports';
import { platformFetch } from '#/platform/http';

import { ApiService } from './ApiService';
import { get, path, post, postForm } from './endpoints';
import { suppressAlert } from './failures';
import { NetworkStatus } from './NetworkStatus';
import { isSessionExpired } from './SessionExpired';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/files', () => ({ readBytes: async () => new TextEncoder().encode('tag,name\n') }));
jest.mock('#/platform/http', () => ({
  platformFetch: jest.fn(),
  signInCookie: (answer: Response) => answer.headers.get('set-cookie'),
}));
jest.mock('#/core/storage/TokenStorage', () => ({ TokenStorage: {} }));
jest.mock('#/core/dates/timeZone', () => ({ timeZone: () => 'Europe/Vienna' }));
jest.mock('#/core/settings/currentSettings', () => ({ readSettings: async () => ({ user: { id: 7 } }) }));

const fetchMock = jest.mocked(platformFetch);
const json = 'application/json';
const page = 'text/html; charset=UTF-8';
const offline =
  'Unable to connect to the internet. Please check your network connection and try again later.';

function answer(status: number, body: string, type = json, headers = {}): Response {
  const all = new Headers({ 'content-type': type, ...headers });
  // A real Response refuses the status 0.
  return { status, ok: status >= 200 && status < 300, headers: all, text: async () => body } as Response;
}

const sent = () => {
  const [address, init] = fetchMock.mock.calls[0]!;
  return { address, method: init?.method, body: init?.body, headers: init?.headers };
};
const alerts = () => jest.mocked(showAlert).mock.calls.map(([{ title, message }]) => `${title}: ${message}`);
const reports = () => jest.mocked(reportMessage).mock.calls.map(([text]) => text);
/** How a request ends, and with it what the user is told. */
async function settled(run: Promise<unknown>) {
  const outcome = await run.then(
    (value) => ({ value }),
    (error: unknown) => ({ error }),
  );
  await new Promise((resolve) => setTimeout(resolve));
  return outcome;
}

beforeEach(() => {
  jest.clearAllMocks();
  fetchMock.mockResolvedValue(answer(200, '{}'));
});

describe('what a verb sends', () => {
  const to = 'https://host/admin/x';
  const zone = 'timezone:Europe/Vienna';
  const inBody = '"timezone":"Europe/Vienna"';
  test.each<[string, () => Promise<unknown>, string, string, string | undefined]>([
    ['GET', () => ApiService.getRequest(to), 'GET', `${to}?${zone}`, undefined],
    ['GET with a query', () => ApiService.getRequest(`${to}?&a=1`), 'GET', `${to}?&a=1&${zone}`, undefined],
    ['POST', () => ApiService.postRequest(to, { a: 1 }), 'POST', to, `{"a":1,${inBody}}`],
    ['POST, own zone', () => ApiService.postRequest(to, { timezone: 'x' }), 'POST', to, `{${inBody}}`],
    ['POST of null', () => ApiService.postRequest(to, null), 'POST', to, 'null'],
    ['PUT', () => ApiService.putRequest(to, {}), 'PUT', to, `{${inBody}}`],
    ['DELETE', () => ApiService.deleteRequest(to), 'DELETE', to, undefined],
    [
      'DELETE of several',
      () => ApiService.deleteRequestMulatiple(to, { ids: [1] }),
      'DELETE',
      to,
      '{"ids":[1]}',
    ],
    ['POST for a page', () => ApiService.postRequestWithHtml(to, { a: 1 }), 'POST', to, '{"a":1}'],
  ])('%s', async (_name, run, method, address, body) => {
    await run();
    expect(sent()).toMatchObject({ address, method, body });
    expect(sent().headers).toEqual({
      Accept: json,
      ...(method === 'GET' ? {} : { 'Content-Type': json }),
    });
  });

  test('a form holds a part for each field, and the file under its own name', async () => {
    const file = { uri: 'file:///x', type: 'text/csv', name: 'My "best" does.csv' };
    await postForm('admin/import', { import: file, url: null });
    const { headers, body } = sent();
    const type = (headers as Record<string, string>)['Content-Type'];
    const boundary = type?.split('boundary=')[1];
    expect(new TextDecoder().decode(body as Uint8Array).split('\r\n')).toEqual([
      `--${boundary}`,
      'Content-Disposition: form-data; name="import"; filename="My %22best%22 does.csv"',
      'Content-Type: text/csv',
      '',
      'tag,name\n',
      `--${boundary}`,
      'Content-Disposition: form-data; name="url"',
      '',
      'null',
      `--${boundary}--`,
      '',
    ]);
  });

  test('neither scanned ids nor typed text can change an address', async () => {
    await get(path`admin/kits/${'12?archived=1'}/x`, {
      order: 'name|asc',
      searchQuery: 'R&D #1 + 5%',
      ids: [1, 2],
    });
    const query = `order=name|asc&searchQuery=R%26D %231 %2B 5%25&ids=1,2&${zone}`;
    expect(sent().address).toBe(`${apiBaseUri}admin/kits/12%3Farchived%3D1/x?${query}`);
  });

  test('a write without a body is refused before anything is sent', async () => {
    const nothing = undefined as unknown as object;
    await expect(ApiService.postRequest(to, nothing)).rejects.toThrow();
    await expect(ApiService.putRequest(to, nothing)).rejects.toThrow();
    expect(fetchMock).not.toHaveBeenCalled();
    expect(alerts()).toEqual([]);
  });
});

describe('what an answer becomes', () => {
  const refusal = '{"message":"No"}';
  const failed = 'Failed Request: API request failed. Please try again later.';
  const noticed = ': Something went wrong. We have notified the developers';
  const lost = 'Failed: Sorry, something went wrong';
  const no = 'Failed: No';
  const crash = '{"message":"Undefined index: sex","exception":"ErrorException"}';
  const broken = 'Failed: sorry unexpected error occurred from internal server error';
  test.each<[string, Response, unknown, string[], number]>([
    ['accepted', answer(200, '{"id":3}'), { status: 200, ok: true, data: { id: 3 } }, [], 0],
    ['accepted, no body', answer(204, '', ''), { status: 204, ok: true, data: null }, [], 0],
    ['accepted, empty JSON', answer(204, ''), { status: 204, ok: true, data: null }, [], 0],
    ['accepted, empty page', answer(200, '', page), { status: 200, ok: true, data: { status: true } }, [], 0],
    ['forbidden', answer(403, refusal), { status: 403, ok: false, data: { message: 'No' } }, [], 1],
    ['unknown', answer(404, refusal), { status: 404, ok: false, data: null }, [lost], 1],
    ['invalid', answer(422, refusal), { status: 422, ok: false, data: { message: 'No' } }, [], 0],
    [
      'broken, with a reason',
      answer(500, refusal),
      { status: 500, ok: false, data: { message: 'No' } },
      [no],
      0,
    ],
    ['broken', answer(500, '{}'), { status: 500, ok: false, data: {} }, [broken], 0],
    ['crashed', answer(500, crash), { status: 500, ok: false, data: JSON.parse(crash) }, [broken], 0],
    ['no status', answer(0, ''), null, [failed], 2],
    ['a page', answer(200, '<h1>Oops</h1>', page), null, [failed, noticed], 2],
    ['no JSON', answer(200, '<h1>'), null, [expect.stringMatching(/^Failed: .*JSON/)], 1],
  ])('%s', async (_name, response, value, shown, reported) => {
    fetchMock.mockResolvedValue(response);
    const outcome = await settled(post('admin/x', {}));
    expect(outcome).toEqual(value ? { value } : { error: expect.anything() });
    expect(alerts()).toHaveLength(shown.length);
    expect(alerts()).toEqual(expect.arrayContaining(shown));
    expect(reports()).toHaveLength(reported);
  });

  test('the plain verbs give the body, or the body beside the outcome', async () => {
    fetchMock.mockImplementation(async () => answer(422, refusal));
    expect(await ApiService.postRequest('x', {})).toEqual({ message: 'No' });
    expect(await ApiService.postRequest('x', {}, true)).toEqual({ status: false, data: { message: 'No' } });
    fetchMock.mockResolvedValue(answer(404, refusal));
    expect(await ApiService.postRequest('x', {}, true)).toBeNull();
    fetchMock.mockResolvedValue(answer(200, '<tr></tr>', page));
    expect(await ApiService.postRequestWithHtml('x', {})).toBe('<tr></tr>');
  });

  test('an ended session is told, and can be told apart', async () => {
    fetchMock.mockResolvedValue(answer(401, '{}'));
    const outcome = await settled(get('admin/x'));
    expect(outcome).toMatchObject({ error: { response: { status: 401 } } });
    expect('error' in outcome && isSessionExpired(outcome.error)).toBe(true);
    expect(alerts()).toEqual(['Failed: Current Session Expired. Login Again..']);
    // All requests under way hear of it at once, and the user once.
    expect(jest.mocked(showAlert).mock.lastCall?.[0].isMerged).toBe(true);
  });

  test('a page that answers a weighing is not announced', async () => {
    fetchMock.mockResolvedValue(answer(200, '<h1>Oops</h1>', page));
    await settled(post('admin/litters/3/weigh', {}));
    expect(alerts()).toEqual([failed]);
  });

  const characters = (count: number) => `${count} characters`;
  test.each<[string, object, object]>([
    ['a sale', { transfer_to: 'ann@b.example', sold: 1 }, { transfer_to: characters(13), sold: 1 }],
    ['a rabbitry', { rabbitry: { street: '1 Elm' } }, { rabbitry: { street: characters(5) } }],
    [
      'a customer',
      { notes: ['Owes 40', null], balance: 4.5, archived: false },
      { notes: [characters(7), null], balance: 4.5, archived: false },
    ],
    ['a photo', { file: 'data:12345' }, { file: characters(10) }],
  ])('the report of a page holds no text of %s', async (_name, body, reported) => {
    const page = `<h1>${JSON.stringify(body)}</h1>`;
    fetchMock.mockResolvedValue(answer(200, page, 'text/html; charset=UTF-8'));
    await settled(ApiService.postRequest('https://img/up?signature=ff&folder=kits', body));
    const record = JSON.parse(reports().find((text) => text.startsWith('{'))!);
    expect(record).toEqual({
      userId: 7,
      uri: 'https://img/up',
      param: JSON.stringify({ ...reported, timezone: characters(13) }),
      response: characters(page.length),
    });
  });

  test('nor does that of an answer that is no JSON', async () => {
    fetchMock.mockResolvedValue(answer(200, 'Ann owes 40'));
    await settled(post('admin/x', {}));
    expect(reports()).toEqual(['catch from api main SyntaxError']);
  });
});

describe('without an answer', () => {
  test('no network', async () => {
    fetchMock.mockRejectedValue(new Error('Network request failed'));
    expect(await settled(get('admin/x'))).toHaveProperty('error.message', 'Network request failed');
    expect(alerts()).toEqual([`: ${offline}`]);
  });

  test('a request is given up after 70 seconds, not before', async () => {
    jest.useFakeTimers();
    fetchMock.mockImplementation(
      (_address, init) =>
        new Promise((_resolve, reject) => {
          init?.signal?.addEventListener('abort', () =>
            reject(Object.assign(new Error('x'), { name: 'AbortError' })),
          );
        }),
    );
    const outcome = settled(get('admin/x'));
    await jest.advanceTimersByTimeAsync(69_999);
    expect(alerts()).toEqual([]);
    await jest.advanceTimersByTimeAsync(2);
    expect(await outcome).toHaveProperty('error');
    expect(alerts()).toEqual([`: ${offline}`]);
    expect(jest.getTimerCount()).toBe(0);
    jest.useRealTimers();
  });
});

describe('signing in', () => {
  test('is given up as well', async () => {
    jest.useFakeTimers();
    fetchMock.mockImplementation(
      (_address, init) =>
        new Promise((_, reject) => init?.signal?.addEventListener('abort', () => reject(new Error('x')))),
    );
    const outcome = settled(ApiService.authUserRequest('https://host/login', {}));
    await jest.advanceTimersByTimeAsync(70_001);
    expect(await outcome).toHaveProperty('error');
    jest.useRealTimers();
  });

  test('takes the first cookie and the server messages, without alerts', async () => {
    const cookie = { 'set-cookie': 'session=abc; path=/; httponly, other=1' };
    fetchMock.mockResolvedValue(
      answer(422, '{"success":false,"message":"Wrong","email":"Unknown"}', json, cookie),
    );
    expect(await ApiService.authUserRequest('https://host/login', { email: 'a' })).toEqual({
      accessToken: 'session=abc',
      success: false,
      error: 'Wrong',
      emailError: 'Unknown',
      passwordError: undefined,
    });
    expect(sent().body).toBe('{"email":"a"}');
    expect(alerts()).toEqual([]);
  });

  test('fails without a cookie', async () => {
    fetchMock.mockResolvedValue(answer(200, '{"success":true}'));
    await expect(ApiService.authUserRequest('https://host/login', {})).rejects.toThrow();
  });
});

test('a lost connection is no news for work that stays on the device, and is told to the form beside it', async () => {
  // Both requests fail with the same error object, as when both have waited for the check of the active farm.
  fetchMock.mockRejectedValue(new Error('Network request failed'));
  const [kept] = await Promise.all([
    settled(post('admin/tasks', {}).catch(suppressAlert)),
    settled(post('admin/ledgers', {})),
  ]);
  expect(kept).toEqual({ value: undefined });
  expect(alerts()).toEqual([`: ${offline}`]);
});

test('offline, who looks at one record after the other hears of it once, and each change is told', async () => {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(false);
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  const look = () => settled(get('admin/breeders'));
  await look();
  await look();
  expect(alerts()).toHaveLength(1);
  await settled(post('admin/breeders', {}));
  expect(alerts()).toHaveLength(2);

  fetchMock.mockResolvedValueOnce(answer(200, '{}'));
  await look();
  await look();
  expect(alerts()).toHaveLength(3);
});
