import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { Breeder } from '#/api/breeders/Breeder';
import type { MenuHost } from '#/breeders/menu/breederMenu';
import { showAlert } from '#/platform/alert';
import { platformFetch } from '#/platform/http';
import { store } from '#/state/store';
import type { BreederAction } from './BreederAction';
import { useBreederStatus } from './useBreederStatus';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));
jest.mock('#/platform/askServer', () => ({ askServer: async () => 200 }));
jest.mock('#/core/settings/askSettings');
jest.mock('#/core/dates/timeZone', () => ({ timeZone: () => undefined }));

const fetchMock = jest.mocked(platformFetch);
const headers = { 'content-type': 'application/json' };
const bob = { id: 5, name: 'Bob', cage: 'B2' } as Breeder;
/** As somebody else has changed him since. */
const newest = { ...bob, cage: 'C3' };
const ann = { id: 6, name: 'Ann' } as Breeder;

/** What was sent and told, in its order, and what the screen heard. */
let log: string[];

/** Refuses the requests whose address holds one of the words. */
function answerAll(refused: Record<string, [status: number, body: object]> = {}) {
  fetchMock.mockImplementation(async (address, init) => {
    const path = address.replace(/^.*admin\/breeders\//, '');
    log.push(`${path} ${init?.body ?? ''}`.trim());
    const [status, body] = Object.entries(refused).find(([word]) => path.includes(word))?.[1] ?? [
      200,
      init?.method === 'GET' ? newest : {},
    ];
    return new Response(JSON.stringify(body), { status, headers });
  });
}

function open(host: MenuHost) {
  const onDone = (action: BreederAction, _target: unknown, isUnfinished: boolean) =>
    void log.push(`done ${action}${isUnfinished ? ', unfinished' : ''}`);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const view = renderHook(() => useBreederStatus(host, onDone), { wrapper });
  const status = () => view.result.current;
  const start = (action: BreederAction, target: Breeder | Breeder[] = bob) =>
    act(async () => status().onSwipeActionPress(action, target));
  return { status, start };
}

beforeEach(() => {
  log = [];
  jest.mocked(showAlert).mockImplementation(({ title, message }) => void log.push(`${title}: ${message}`));
  answerAll();
});

test.each<[MenuHost, BreederAction, string, string[]]>([
  [
    'list',
    'Archive',
    'archive Bob?',
    ['5/archive {"archived":true}', 'Success: Bob has been marked as archived.'],
  ],
  [
    'list',
    'Unsold',
    'unmark Bob sold?',
    ['5/sold {"sold":false}', 'Success: Bob has been marked as unsold.'],
  ],
  [
    'list',
    'Undo Butcher',
    'undo butcher Bob?',
    [
      expect.stringMatching(/^5\?[^{]*$/),
      `5/butch {"breeders":${JSON.stringify(newest)},"butchered":0}`,
      'Success: Bob has been marked as revived.',
    ],
  ],
  [
    'profile',
    'Uncull',
    'uncull Bob?',
    ['5/cull {"culled":false}', 'Success: Bob has been marked as unculled.'],
  ],
  ['pedigree', 'Died', 'mark Bob as dead', ['5/died {"died":true}']],
])('from the %s, "%s" asks, sends and tells', async (host, action, message, expected) => {
  const { status, start } = open(host);
  await start(action);
  expect(status().deletion).toMatchObject({ visible: true, message, deleteTitle: action });
  expect(log).toEqual([]);
  await act(() => status().deletion.onDelete());
  expect(log).toEqual([...expected, `done ${action}`]);
  expect(status().deletion.visible).toBe(false);
});

test('the other way of a question', async () => {
  const list = open('list');
  await list.start('Delete');
  expect(list.status().deletion).toMatchObject({ title: 'Delete Bob', isOtherActionDisplay: true });
  await act(() => list.status().deletion.onOtherPress());
  expect(log.slice(1)).toEqual(['Success: Bob has been marked as archive.', 'done Archive']);

  const profile = open('profile');
  await profile.start('Cull');
  expect(profile.status().deletion.visible).toBe(false);
  expect(profile.status().question).toMatchObject({ visible: true, actionType: 'Cull', itemName: 'Bob' });
  await act(() => profile.status().question.onOtherActionPress());
  expect(log.slice(-2)).toEqual(['Success: Bob has been marked as delete.', 'done Delete']);
});

test('a death is recorded once its reason is', async () => {
  const { status, start } = open('list');
  await start('Died');
  await act(() => status().deletion.onDelete());
  expect(status().deathReason).toMatchObject({ visible: true, breederId: 5 });
  await act(async () => status().deathReason.closeModal());
  expect(log).toEqual([]);

  await start('Died');
  await act(() => status().deletion.onDelete());
  await act(() => status().deathReason.afterSave());
  expect(log[0]).toBe('5/died {"died":true}');
  expect(status().deathReason.visible).toBe(false);
});

test('an action keeps the breeders for which it was started', async () => {
  const { status, start } = open('list');
  await start('Cull', [bob, ann]);
  expect(status().deletion).toMatchObject({
    message: 'Cull the following Breeders?',
    showName: [{ name: 'Bob', cage: 'B2' }, { name: 'Ann' }],
  });
  await act(() => status().deletion.onDelete());
  await start('Delete', bob);
  await act(() => status().deletion.onDelete());
  expect(log.filter((line) => /^[\d/]|^multiple/.test(line))).toEqual([
    'multiple/cull {"breeders":[5,6]}',
    '5',
  ]);
});

test('a refused deletion is told, of one breeder and of several', async () => {
  answerAll({ '': [422, { message: 'Bob has litters.' }] });
  const { status, start } = open('list');
  for (const target of [bob, [bob, ann]]) {
    await start('Delete', target);
    await act(() => status().deletion.onDelete());
  }
  const told = 'Failed: Bob has litters.';
  expect(log).toEqual(['5', told, 'multiple {"breeders":[5,6]}', told]);
});

test('a refusal closes the question and is told', async () => {
  answerAll({ sold: [422, { status: false, error: 'Bob is gone.' }] });
  for (const host of ['list', 'profile'] as const) {
    const { status, start } = open(host);
    await start('Unsold');
    await act(() => status().deletion.onDelete());
    expect(status().deletion.visible).toBe(false);
  }
  const request = '5/sold {"sold":false}';
  expect(log).toEqual([
    request,
    'Failed: Bob is gone.',
    request,
    'Breeder Profile: Bob is gone. - Please try again.',
  ]);
});

const sale = '5/sold {"sold":1,"value":"40","date":"03/09/2025"}';
const transfer = '5/transfer {"email":"jo@farm.org"}';

test('a sale with a buyer, and one whose transfer is refused', async () => {
  const { status, start } = open('list');
  await start('Sold');
  await act(async () => void (await status().sale.afterSave('jo@farm.org', '40', { iso: '2025-03-09' })));
  expect(log).toEqual([sale, transfer, 'Success: Bob has been transfered.', 'done Sold']);

  log = [];
  answerAll({ transfer: [422, { errors: { email: ['Nobody has this address.'] } }] });
  await start('Sold');
  await act(async () => void (await status().sale.afterSave('jo@farm.org', '40', { iso: '2025-03-09' })));
  const told = "Success: Bob has been sold, but couldn't be transferred: Nobody has this address.";
  expect(log).toEqual([sale, transfer, told, 'done Sold, unfinished']);
  expect(status().sale.visible).toBe(false);
});

test('several are sold on the chosen day one by one; whoever is refused stays in the form', async () => {
  const { status, start } = open('list');
  await start('Sold', [bob, ann]);
  answerAll({ '6/sold': [422, { status: false, error: 'Ann is gone.' }] });
  const sell = () =>
    act(async () => void (await status().sale.afterSave(undefined, '40', { iso: '2025-03-09' })));
  await sell();
  const saleOfAnn = sale.replace('5', '6');
  const question = expect.stringMatching(/^6\?/);
  expect(log).toEqual([sale, saleOfAnn, question, 'Failed: Ann is gone.', 'done Sold, unfinished']);
  expect(status().sale).toMatchObject({ visible: true, kits: [ann] });

  log = [];
  answerAll();
  await sell();
  expect(log).toEqual([saleOfAnn, 'Success: These Breeders has been marked sold', 'done Sold']);
});

test('whoever is sold already, such as by a request whose answer was lost, does not hold up the others', async () => {
  const { status, start } = open('list');
  await start('Sold', [bob, ann]);
  answerAll({
    '5/sold': [422, { status: false, error: 'Bob has already been sold.' }],
    '5?': [200, { ...bob, sold_at: '2025-03-09 12:00:00' }],
  });
  await act(async () => void (await status().sale.afterSave('jo@farm.org', '40', { iso: '2025-03-09' })));
  expect(log.filter((line) => line.includes('transfer'))).toEqual([
    "Success: Bob has been sold, but couldn't be transferred.",
    transfer.replace('5', '6'),
  ]);
  expect(log.slice(-2)).toEqual(['Success: These Breeders has been marked sold', 'done Sold']);
});

test('a sale whose answer was lost is done with the next try, and its transfer follows', async () => {
  const { status, start } = open('list');
  await start('Sold');
  const sell = () => act(async () => void (await status().sale.afterSave('jo@farm.org', '40')));
  fetchMock.mockRejectedValueOnce(new TypeError('Network request failed'));
  await sell();
  expect(status().sale.visible).toBe(true);
  // The alert comes a moment after the failure.
  await waitFor(() => expect(log.at(-1)).toContain('Unable to connect'));
  answerAll({
    '5/sold': [422, { status: false, error: 'Bob has already been sold.' }],
    '5?': [200, { ...bob, sold_at: '2025-03-09 12:00:00' }],
  });
  await sell();
  expect(log.slice(-3)).toEqual([transfer, 'Success: Bob has been transfered.', 'done Sold']);
  expect(log.filter((line) => line.startsWith('Failed'))).toEqual([]);
});

test('whoever sells a breeder that is sold already hears that this buyer got no records', async () => {
  const { status, start } = open('list');
  await start('Sold');
  answerAll({
    '5/sold': [422, { status: false, error: 'Bob has already been sold.' }],
    '5?': [200, { ...bob, sold_at: '2025-03-09 12:00:00' }],
  });
  await act(async () => void (await status().sale.afterSave('jo@farm.org', '40')));
  expect(log.slice(-3)).toEqual([
    'Failed: Bob has already been sold.',
    "Success: Bob has been sold, but couldn't be transferred.",
    'done Sold, unfinished',
  ]);
});

test('a refused sale leaves its form open', async () => {
  answerAll({ sold: [422, { status: false, error: 'Bob is gone.' }] });
  const { status, start } = open('list');
  await start('Sold');
  await act(async () => {
    const isSold = status().sale.afterSave(undefined, '40');
    // The form calls `closeModal` as soon as it has saved.
    status().sale.closeModal();
    expect(await isSold).toBe(false);
  });
  expect(log.slice(2)).toEqual(['Failed: Bob is gone.']);
  expect(status().sale).toMatchObject({ visible: true, kits: bob });
});

test('on the pedigree the transfer is a step of its own', async () => {
  const { status, start } = open('pedigree');
  await start('Sold');
  await act(async () => void (await status().sale.afterSave(undefined, 0)));
  expect(log).toEqual(['5/sold {"sold":true,"value":0}']);
  expect(status().sale).toMatchObject({ visible: true, isSold: true });
  await act(() => status().sale.transfer('jo@farm.org'));
  expect(log.slice(1)).toEqual([transfer, 'done Sold']);
});
