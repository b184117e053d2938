/** @jest-environment node */
import { createServer, request, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { createRabbitry } from './handler';
import { newBreeder, newKit, newTask } from './records/newRecords';

type Answer<T> = { status: number; cookie: string; body: T };
type Row = { id: number; name: string; tattoo: string };

const rabbitry = createRabbitry({ now: () => new Date(2026, 4, 20, 9), log: () => {} });
let server: Server;
let cookie: string;

function ask<T = object>(
  method: string,
  path: string,
  body?: unknown,
  others: Record<string, string> = {},
): Promise<Answer<T>> {
  const { port } = server.address() as AddressInfo;
  return new Promise((resolve, reject) => {
    const headers = { cookie, 'content-type': 'application/json', ...others };
    const asked = request({ port, method, path: `/server/${path}`, headers }, (response) => {
      let text = '';
      response.on('data', (part) => (text += part));
      response.on('end', () => {
        const [set = ''] = response.headers['set-cookie'] ?? [];
        resolve({
          status: response.statusCode ?? 0,
          cookie: set.split(';')[0] ?? '',
          body: JSON.parse(text),
        });
      });
    });
    asked.on('error', reject);
    asked.end(body === undefined ? undefined : JSON.stringify(body));
  });
}

type Page = { breeders: { data: Row[]; last_page: number } };

const list = async (query = '') =>
  (await ask<Page>('GET', `admin/breeders?perPage=100${query}`)).body.breeders.data;

const names = async (query?: string) => (await list(query)).map(({ name }) => name);

beforeAll((done) => {
  server = createServer((incoming, response) => void rabbitry.handle(incoming, response));
  server.listen(0, '127.0.0.1', done);
});
afterAll((done) => void server.close(done));

beforeEach(async () => {
  rabbitry.reset();
  cookie = '';
  ({ cookie } = await ask('POST', 'login', rabbitry.demoAccount));
});

test('only the cookie of an accepted sign-in opens the records, until the account signs out', async () => {
  const accepted = cookie;
  const refused = await ask('POST', 'login', { ...rabbitry.demoAccount, password: 'wrong' });
  expect(refused).toMatchObject({ status: 422, body: { success: false, message: expect.any(String) } });

  for (const other of ['', refused.cookie]) {
    cookie = other;
    expect((await ask('GET', 'admin/breeders')).status).toBe(401);
  }
  cookie = accepted;
  expect((await ask('GET', 'admin/breeders')).status).toBe(200);
  await ask('POST', 'mobile/logout', { device_id: '' });
  expect((await ask('GET', 'admin/breeders')).status).toBe(401);
});

test.each([
  ['the app', 'same-origin', 'cors', 'empty', 200],
  ['the app, from another name of its site', 'same-site', 'cors', 'empty', 200],
  ['a picture', 'same-origin', 'no-cors', 'image', 403],
  ['a link', 'none', 'navigate', 'document', 403],
  ['a download', 'same-origin', 'navigate', 'empty', 403],
  ['what a page wants to have at hand', 'same-origin', 'no-cors', 'empty', 403],
  ['a script of a stranger', 'cross-site', 'cors', 'empty', 403],
])('the records, asked for by %s', async (_name, site, mode, dest, status) => {
  const headers = { 'sec-fetch-site': site, 'sec-fetch-mode': mode, 'sec-fetch-dest': dest };
  expect((await ask('GET', 'admin/breeders', undefined, headers)).status).toBe(status);
});

test('pages bring every breeder once, in the order asked for', async () => {
  const whole = await names('&all=1');
  const paged: string[] = [];
  for (let page = 1, last = 1; page <= last; page += 1) {
    const { breeders } = (
      await ask<Page>('GET', `admin/breeders?page=${page}&perPage=7&order=name|asc&all=1`)
    ).body;
    last = breeders.last_page;
    paged.push(...breeders.data.map(({ name }) => name));
  }
  expect(paged).toEqual(whole);
  expect(whole).toHaveLength(60);
  expect(whole).toEqual([...whole].sort((a, b) => a.localeCompare(b)));
  const ids = (await list('&all=1&order=tattoo|desc')).map(({ tattoo }) => Number(tattoo));
  expect(ids).toEqual([...ids].sort((a, b) => b - a));
});

test('amounts are in order, with one decimal or two', async () => {
  for (const amount of ['9.5', '9.25'])
    await ask('POST', 'admin/ledger/entries', { name: 'Hay', date: '05/19/2026', amount });
  type Ledger = { ledger: { data: { amount: string }[] } };
  const { ledger } = (await ask<Ledger>('GET', 'admin/ledger/entries?order=amount|asc&perPage=2')).body;
  expect(ledger.data.map(({ amount }) => amount)).toEqual(['9.25', '9.50']);
});

test.each([
  ['filters[breed]=rex&all=1', 12],
  ['filters[breed]=rex&sex=doe&all=1', 7],
  ['searchQuery=hazel&all=1', 1],
  ['filters[date_of_birth][from]=06/01/2025&all=1', 4],
  ['died=1', 5],
])('breeders?%s finds %i', async (query, count) => {
  expect(await names(`&${query}`)).toHaveLength(count);
});

test('a sold breeder is sold in the next answer, and back again after the undo, with its price', async () => {
  const [breeder] = await list();
  const income = async () =>
    Number((await ask<{ total: string }>('GET', 'admin/ledger/entries?order=date|desc')).body.total);
  const before = await income();
  const sell = (body: object) => ask('POST', `admin/breeders/${breeder?.id}/sold`, body);
  await sell({ sold: 1, value: '40', date: '05/19/2026' });
  expect(await names()).not.toContain(breeder?.name);
  expect(await names('&sold=1')).toContain(breeder?.name);
  expect((await income()) - before).toBeCloseTo(40);
  expect(await sell({ sold: 1, value: '40' })).toMatchObject({
    status: 422,
    body: { error: expect.any(String) },
  });
  await sell({ sold: false });
  expect(await names()).toContain(breeder?.name);
  expect(await income()).toBe(before);
});

test('an ID in use is refused, and nothing is stored', async () => {
  const [breeder] = await list();
  const before = await names('&all=1');
  const twin = { name: 'Twin', tattoo: breeder?.tattoo, sex: 'doe' };
  const { status, body } = await ask<{ errors: { tattoo: string[] } }>('POST', 'admin/breeders', twin);
  expect(status).toBe(422);
  expect(body.errors.tattoo).toEqual([expect.stringContaining(breeder?.tattoo ?? '')]);
  expect(await names('&all=1')).toEqual(before);
});

test.each([
  ['US', 'Pound/Ounces'],
  ['INT', 'Kilograms'],
  ['INT', 'Pounds'],
])('a breeder sent back as it came stays as it was (%s, %s)', async (date_format, general_weight_units) => {
  const { user } = (await ask<{ user: Row }>('GET', 'admin/users/settings/getDataCurrent')).body;
  await ask('POST', `admin/users/${user.id}/settings`, { ...user, date_format, general_weight_units });
  const [row] = await list('&filters[breed]=rex');
  const path = `admin/breeders/${row?.id}`;
  const { body: breeder } = await ask<{ weight: number[] }>('GET', path);
  expect(breeder.weight.length).toBeGreaterThan(0);
  expect((await ask('PUT', path, breeder)).body).toEqual(breeder);
});

/** Texts that have requests of their own, or a few values to choose from. */
const notTyped = ['token', 'sex', 'notes', 'death_reason', 'sold_value', 'butcher_value', 'chain_item_id'];

test.each([
  ['breeders', 'breeders', newBreeder(0)],
  ['kits', 'kits', newKit(0, 0)],
  ['events', 'offline/events', newTask(0, '2026-05-20')],
])('what is typed into one of the %s is kept', async (resource, rows, blank) => {
  const [id] = /(?<="id":)\d+/.exec(JSON.stringify((await ask('GET', `admin/${rows}`)).body)) ?? [];
  const texts = Object.entries(blank).filter(([name, value]) => value === '' && !notTyped.includes(name));
  const typed = Object.fromEntries(texts.map(([name]) => [name, `A ${name}`]));
  const path = `admin/${resource}/${id}`;
  const { body: before } = await ask('GET', path);
  await ask('PUT', path, { ...before, ...typed });
  expect((await ask('GET', path)).body).toMatchObject(typed);
});

test('a card of a pedigree follows its breeder, also with a note', async () => {
  const [row] = await list();
  const [pedigree, profile] = [`admin/breeders/${row?.id}/getPedigree`, `admin/breeders/${row?.id}`];
  const { g1 } = (await ask<{ g1: Row }>('GET', pedigree)).body;
  await ask('PUT', `admin/pedigrees/${g1.id}`, { ...g1, notes: '["Calm"]' });
  await ask('PUT', profile, { ...(await ask('GET', profile)).body, color: 'Lilac' });
  const { body } = await ask('GET', pedigree);
  expect(body).toMatchObject({ g1: { color: 'Lilac', notes: '["Calm"]' } });
});

test('an entire litter that is weighed today counts, although its kits were weighed this morning', async () => {
  const [, id] = /"litter_id":(\d+)/.exec(JSON.stringify((await ask('GET', 'admin/kits')).body)) ?? [];
  const path = `admin/litters/${id}`;
  const kits = (await ask<object[]>('GET', `${path}/weigh`)).body;
  const morning = new Date(2026, 4, 20, 8).getTime();
  const weighed = kits.map((kit) => ({ ...kit, current_weight: 30, current_weight_date: String(morning) }));
  await ask('POST', `${path}/weigh`, { date: '05/20/2026', kits: weighed });
  await ask('POST', `${path}/weigh/bulk`, { date: '05/20/2026', weight: 40 * kits.length });
  expect((await ask('GET', path)).body).toMatchObject({ total_weight: 40 * kits.length });
});

test('a birth makes one litter of its breeding, however often it is reported', async () => {
  const [plan] = (await ask<Row[]>('GET', 'admin/users/plans')).body;
  const report = {
    breedplan: plan?.id,
    born: '05/20/2026',
    given_id: '90',
    kits_amount: '6',
    dead_kits_amount: '1',
  };
  const { body: litter } = await ask('POST', 'admin/litters', report);
  expect(litter).toMatchObject({ kits_live: 6, kits_died: 1, given_id: '90' });
  expect((await ask('POST', 'admin/litters', { ...report, given_id: '91' })).status).toBe(422);
  const { body: left } = await ask<Row[]>('GET', 'admin/users/plans');
  expect(left.map(({ id }) => id)).not.toContain(plan?.id);
});

test('a lost answer leaves the work done and on record', async () => {
  const [task] = (await ask<{ data: Row[] }>('GET', 'admin/offline/events')).body.data;
  rabbitry.fail({ match: `/${task?.id}/close`, loseAnswer: true });
  await expect(ask('GET', `admin/events/${task?.id}/close`)).rejects.toThrow();
  expect((await ask('GET', `admin/events/${task?.id}`)).body).toMatchObject({ closed: 1 });
  expect(rabbitry.requests.filter(({ path }) => path.endsWith('/close'))).toHaveLength(1);
  expect(JSON.stringify(rabbitry.requests)).not.toContain(rabbitry.demoAccount.password);
});
