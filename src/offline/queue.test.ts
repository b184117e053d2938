import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';

import { clearAsync, setActiveFarm } from '#/api/LocalCache';
import type { Task } from '#/api/tasks/Task';
import { AppEventBus, EventSubscription } from '#/core/events';
import * as settings from '#/core/settings/askSettings';
import { storeSettings } from '#/core/settings/currentSettings';
import { formatsCheck } from '#/core/settings/formats';
import { GlobalSettings, SetGlobalSettings } from '#/core/settings/GlobalSettings';
import type { User } from '#/core/settings/UserSettings';
import { showAlert } from '#/platform/alert';
import { platformFetch } from '#/platform/http';
import { addToQueue } from './addToQueue';
import { clearStorage } from './clearStorage';
import { OFFLINETYPE, type OfflineQueueJob, type OfflineWork } from './OfflineQueueJob';
import { executeQueue } from './queue';
import { discardJob, getQueueHistory } from './queueHistory';
import { retryQueue } from './retryQueue';
import { sendWork } from './sendWork';
import { withQueuedWork } from './withQueuedWork';

jest.mock('#/core/settings/askSettings');
jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn(), setCrashUser: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));
jest.mock('#/platform/secureStore', () => {
  const secrets = new Map([['AccessToken', 'session=1']]);
  return { getSecret: async (key: string) => secrets.get(key), removeSecret: async () => {} };
});

const fetchMock = jest.mocked(platformFetch);
const json = 'application/json';

function answer(status: number, body: unknown, type = json): Response {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  if (status === 204) return new Response(null, { status });
  return new Response(text, { status, headers: { 'content-type': type } });
}
const offline = () => Promise.reject(new Error('Network request failed'));

/** What reached the server, in order. */
const sent = () => fetchMock.mock.calls.map(([address]) => address.replace(/^.*?admin\/|\?.*/g, ''));
/** The client shows the alert about a failure one turn of the event loop later. */
const nextTurn = () => new Promise((resolve) => setTimeout(resolve));
const alerts = () => jest.mocked(showAlert).mock.calls.map(([{ message }]) => message);

const taskOf = (id: number, members: Partial<Task> = {}): Task => ({
  id,
  name: 'Nest box',
  date: '03/10/2026',
  type: 'general',
  closed: 0,
  ...members,
});
const task = taskOf(5);
const birth: OfflineWork['Litter Born'] = {
  ...{ breedplan: 9, born: { iso: '2026-03-10' }, given_id: '12', kits_amount: '7', dead_kits_amount: '0' },
  ...{ notes: '', breed_chain_id: null },
};
const litter = { id: 3, given_id: '12', born: '03/10/2026', kits_live: 7 };
const born = { id: 9, birthed: 1, breeders: [{ id: 2, sex: 'doe' }] };
const renamed = (name: string, from = task.name) => ({ id: 5, edit: { from: { name: from }, to: { name } } });
const work = {
  edit: () => addToQueue('', OFFLINETYPE.EDIT, task, renamed('Nest')),
  done: (id = 5) => addToQueue('', OFFLINETYPE.TASKDONE, taskOf(id), { id, isClosed: 0 }),
  remove: () => addToQueue('', OFFLINETYPE.TASKDELETE, task, 5),
  birth: () => addToQueue('', OFFLINETYPE.LITTERBORN, task, birth),
  missed: () => addToQueue('', OFFLINETYPE.SCHEDULEBREEDMISSED, task, 9),
};
const signIn = (id: number) => storeSettings({ user: { id } as User });

/** What an app that starts now would find. */
async function stored(): Promise<OfflineQueueJob[]> {
  return JSON.parse((await AsyncStorage.getItem('queue_history4')) ?? '[]');
}
const states = async () =>
  (await stored()).map(({ type, status, attempt }) => `${type}: ${status} ${attempt}`);

/** Answers that come when the test says so. */
function slowServer() {
  const waiting: ((answer: Response) => void)[] = [];
  fetchMock.mockImplementation(() => new Promise((resolve) => waiting.push(resolve)));
  const reached = (count: number) => waitFor(() => expect(waiting.length).toBeGreaterThanOrEqual(count));
  return {
    reached,
    async answer(index: number, given: Response) {
      await reached(index + 1);
      waiting[index]?.(given);
    },
  };
}

const reloads = jest.fn();
AppEventBus.subscribe(EventSubscription.ScheduleEvents, reloads);

beforeEach(async () => {
  jest.clearAllMocks();
  await clearAsync();
  await signIn(7);
  fetchMock.mockImplementation(async () => answer(200, { success: true }));
});

describe('what waits', () => {
  test.each<[string, (keyof typeof work)[], string[]]>([
    ['the last word counts', ['done', 'done'], ['Task Done']],
    [
      'a deleted task needs nothing else',
      ['edit', 'birth', 'done', 'remove'],
      ['Litter Born', 'Task Delete'],
    ],
    [
      'a corrected birth comes before what followed it',
      ['birth', 'done', 'birth'],
      ['Litter Born', 'Task Done'],
    ],
    ['a missed breeding has no birth', ['birth', 'done', 'missed'], ['Schedule Breed Missed']],
    ['a breeding with a birth is not missed', ['missed', 'birth'], ['Litter Born']],
    ['a task that is worked on is not deleted', ['remove', 'edit', 'done'], ['Edit task', 'Task Done']],
    ['an edit and a missed breeding are two', ['missed', 'edit'], ['Schedule Breed Missed', 'Edit task']],
  ])('%s', async (_name, steps, types) => {
    for (const step of steps) await work[step]();
    expect((await stored()).map((job) => job.type)).toEqual(types);
  });

  test('the second edit of a task takes the first one along', async () => {
    await work.edit();
    const edit = { from: { name: 'Nest box', notes: '' }, to: { name: 'Nest box', notes: 'Hay' } };
    await addToQueue('', OFFLINETYPE.EDIT, task, { id: 5, edit });
    expect((await stored()).map(({ params }) => params)).toEqual([
      { id: 5, edit: { from: { name: 'Nest box', notes: '' }, to: { name: 'Nest', notes: 'Hay' } } },
    ]);
  });

  test.each([
    ['waits', false],
    ['was sent', true],
  ])('a form that saves undoes no later edit of its task that %s', async (_name, isSent) => {
    let record: object = task;
    fetchMock.mockImplementation(async (_address, init) => {
      record = { ...record, ...(init?.body && JSON.parse(String(init.body))) };
      return answer(200, record);
    });
    const edit = (from: object, to: object, corrected?: string) =>
      addToQueue('', OFFLINETYPE.EDIT, task, { id: 5, edit: { from, to } }, { corrected });
    const straw = { name: 'Nest box', notes: 'Straw' };
    await edit({ notes: '' }, { notes: 'Straw' });
    const opened = (await stored())[0]?.uuid;
    await executeQueue();
    await edit(straw, { ...straw, notes: 'Hay' });
    if (isSent) await executeQueue();
    await edit(straw, { ...straw, name: 'Box' }, opened);
    await executeQueue();
    expect(record).toMatchObject({ name: 'Box', notes: 'Hay' });
  });

  test('is not drawn as open, unless the server has refused it', async () => {
    const rows = [taskOf(4), taskOf(5), taskOf(6)];
    await work.edit();
    await work.done(6);
    expect((await withQueuedWork(rows)).map(({ id, name }) => [id, name])).toEqual([
      [4, 'Nest box'],
      [5, 'Nest'],
    ]);
    await addToQueue('', OFFLINETYPE.SCHEDULEBREEDMISSED, taskOf(7), 9);
    const nest = taskOf(8, { breed_id: 9 });
    expect(await withQueuedWork([nest])).toEqual([]);
    fetchMock.mockImplementation(async () => answer(403, {}));
    await executeQueue();
    expect(await withQueuedWork([...rows, nest])).toHaveLength(4);
  });
});

describe('what becomes of a job', () => {
  const page = 'text/html; charset=UTF-8';
  const named = (reason: string) => `${reason}\n\nTask Done, Nest box`;
  test.each<[string, () => Promise<Response>, string, string | undefined, string | undefined]>([
    ['accepted', async () => answer(200, { success: true }), 'Done 3', '', 'Task done successfully'],
    ['accepted, no body', async () => answer(204, ''), 'Done 3', '', 'Task done successfully'],
    [
      '403',
      async () => answer(403, { message: 'Not yours' }),
      'Pending 2',
      '"Not yours"',
      named('Not yours'),
    ],
    ['bad date', async () => answer(422, { errors: { date: ['Bad'] } }), 'Pending 2', '"Bad"', named('Bad')],
    ['its task is gone', async () => answer(404, {}), 'Done 3', '', expect.stringContaining("doesn't exist")],
    ['a portal page', async () => answer(200, '<html>', 'text/html'), 'Pending 3', undefined, undefined],
    ['too many requests', async () => answer(429, { message: 'Later' }), 'Pending 3', '"Later"', undefined],
    ['no server', async () => answer(503, {}), 'Pending 3', undefined, undefined],
    ['error', async () => answer(500, { message: 'SQL' }), 'Pending 3', '"SQL"', undefined],
    ['page', async () => answer(502, '<html>', page), 'Pending 3', '"The server did not answer."', undefined],
    ['no network', offline, 'Pending 3', '"Network request failed"', undefined],
    ['401', async () => answer(401, {}), 'Pending 3', expect.any(String), expect.stringContaining('Expired')],
  ])('%s', async (_name, server, state, reason, told) => {
    fetchMock.mockImplementation(server);
    await work.done();
    await executeQueue();
    expect(await states()).toEqual([`Task Done: ${state}`]);
    expect((await stored())[0]?.reason).toEqual(reason);
    await nextTurn();
    expect(alerts().at(-1)).toEqual(told);
    // Lists would only tell of the same failure.
    expect(reloads.mock.calls.length > 0).toBe(state !== 'Pending 3');
  });

  test('after three refusals it waits for the user, and what followed on the task with it', async () => {
    fetchMock.mockImplementation(async () => answer(422, { errors: { given_id: ['Taken'] } }));
    await work.birth();
    await work.done();
    for (let run = 0; run < 4; run += 1) await executeQueue();
    expect(await states()).toEqual(['Litter Born: Failed 0', 'Task Done: Pending 3']);
    expect(sent().filter((path) => path === 'litters')).toHaveLength(3);

    fetchMock.mockImplementation(async () => answer(200, { id: 1 }));
    await work.birth();
    await executeQueue();
    expect(await states()).toEqual(['Litter Born: Done 3', 'Task Done: Done 3']);
  });

  test('a weighing that the server does not confirm was not saved', async () => {
    fetchMock.mockImplementation(async () => answer(200, { message: 'Later' }));
    const weighing = { param: { date: '05/01/2025', weight: 40 }, litterId: 3 };
    await addToQueue('', OFFLINETYPE.LITTERENTIREWEIGHT, task, weighing);
    await executeQueue();
    expect(await states()).toEqual(['Litter Entire Weight: Pending 2']);
  });
});

const kit = { id: 1, current_weight: 8 };
const weighing = { date: '', kits_weighed: 1, kits: [kit] };
const plan = { id: 9, date: '03/10/2026', is_future_breeding: 1 };
const happened = { id: 9, edit: { from: { is_future_breeding: true }, to: { is_future_breeding: false } } };
/** Each kind of work, where it goes, and the record that shows after a lost answer whether it was done. */
const kinds: [string, () => Promise<unknown>, string, unknown][] = [
  ['edit', work.edit, 'PUT events/5', { ...task, name: 'Nest' }],
  [
    'check',
    () =>
      addToQueue('', OFFLINETYPE.PREGCHECK, task, {
        date: { iso: '2026-03-10' },
        event_id: 5,
        result: 'miss',
      }),
    'POST events/5/pregnancy-check',
    taskOf(5, { closed: 1 }),
  ],
  [
    'breeding',
    () => addToQueue('', OFFLINETYPE.SCHEDULEBREED, task, happened),
    'PUT plans/9',
    { ...plan, is_future_breeding: 0 },
  ],
  ['missed', work.missed, 'POST plans/9/missed', { id: 9, missed: 1 }],
  [
    'kits',
    () => addToQueue('', OFFLINETYPE.LITTERINDIVIDUALWEIGHT, task, { param: weighing, litterId: 3 }),
    'POST litters/3/weigh',
    [kit],
  ],
  [
    'litter',
    () =>
      addToQueue('', OFFLINETYPE.LITTERENTIREWEIGHT, task, { param: { date: '', weight: 8 }, litterId: 3 }),
    'POST litters/3/weigh/bulk',
    { total_weight: 8 },
  ],
  ['birth', work.birth, 'POST litters', { ...born, data: [litter] }],
  ['done', work.done, 'GET events/5/close', taskOf(5, { closed: 1 })],
];

test.each(kinds)(
  '%s: reaches its address once, also when the answer is lost',
  async (_name, add, address, record) => {
    const asked = () => sent().map((path, index) => `${fetchMock.mock.calls[index]?.[1]?.method} ${path}`);
    const isWork = ([path, init]: Parameters<typeof platformFetch>) =>
      `${init?.method} ${path.replace(/^.*?admin\/|\?.*/g, '')}` === address;
    fetchMock.mockImplementation(async (...request) => (isWork(request) ? offline() : answer(200, task)));
    await add();
    await executeQueue();
    fetchMock.mockImplementation(async () => answer(200, record));
    await executeQueue();
    expect(asked().filter((request) => request === address)).toHaveLength(1);
    expect((await stored()).map(({ status }) => status)).toEqual(['Done']);
  },
);

test.each(kinds)('%s: a run that nobody has asked for says nothing, whatever fails', async (_name, add) => {
  await add();
  formatsCheck.invalidate();
  const asking = jest
    .spyOn(settings, 'askSettings')
    .mockResolvedValue({ status: 500, ok: false, data: null });
  for (const [status, body, type] of [
    [500, {}, json],
    [500, '<h1>Down</h1>', 'text/html; charset=UTF-8'],
    [502, '<h1>Down</h1>', 'text/html; charset=UTF-8'],
    [502, '<h1>Down</h1>', json],
  ] as const) {
    fetchMock.mockImplementation(async () => answer(status, body, type));
    // The first run sends it, the second one looks for it.
    await executeQueue();
    await executeQueue();
  }
  await nextTurn();
  asking.mockRestore();
  expect(alerts()).toEqual([]);
  expect((await stored()).map(({ status }) => status)).toEqual(['Pending']);
});

describe('a birth at which the server crashes', () => {
  const send = () => sendWork('', OFFLINETYPE.LITTERBORN, task, birth);
  const births = () => sent().filter((path) => path === 'litters');
  const crash = async () => answer(500, {});
  /** The server's answers to the report of the birth, and to requests that look for the litter. */
  const serve = (own: () => Promise<Response>, look: () => Promise<Response>) =>
    fetchMock.mockImplementation((address) => (/litters\?|litters$/.test(address) ? own() : look()));
  const isThere = async () => answer(200, { ...born, data: [litter] });
  const broken = expect.stringContaining('unexpected error');

  test('goes back to its form, and nothing of it stays', async () => {
    serve(crash, async () => answer(200, { id: 9, birthed: 0 }));
    expect(await send()).toMatchObject({ ok: false, isWaiting: false });
    await nextTurn();
    expect(alerts()).toEqual([broken]);
    expect(await stored()).toEqual([]);
  });

  test('goes back as well if the question before it gets a page', async () => {
    serve(isThere, async () => answer(500, '<h1>Down</h1>', 'text/html; charset=UTF-8'));
    formatsCheck.invalidate();
    const cause = answer(500, '<h1>Down</h1>');
    const asking = jest.spyOn(settings, 'askSettings').mockRejectedValue(new Error('Failed', { cause }));
    expect(await send()).toMatchObject({ ok: false, isWaiting: false });
    await nextTurn();
    asking.mockRestore();
    expect(alerts()).toEqual([broken]);
  });

  test('is saved if the server has it all the same', async () => {
    serve(crash, isThere);
    expect(await send()).toMatchObject({ ok: true, isWaiting: false });
    await nextTurn();
    expect(alerts()).toEqual([]);
  });

  test('is looked for by the next "Save" if nobody could tell', async () => {
    serve(crash, crash);
    expect(await send()).toMatchObject({ ok: false, isWaiting: false });
    expect(await send()).toMatchObject({ ok: false, isWaiting: false });
    expect(await states()).toEqual(['Litter Born: Failed 0']);
    expect((await stored())[0]?.reason).toMatch('unexpected error');
    serve(async () => answer(200, {}), isThere);
    expect(await send()).toMatchObject({ ok: true, isWaiting: false });
    expect(births()).toHaveLength(1);
    expect(await stored()).toEqual([]);
  });
});

describe('an edit that is given up while the server crashes', () => {
  const crash = async () => answer(500, {});
  const noted = { id: 5, edit: { from: { notes: '' }, to: { notes: 'Hay' } } };
  const save = (params: OfflineWork['Edit task'], form: string) =>
    sendWork('', OFFLINETYPE.EDIT, task, params, { form });

  test('is not shown as saved, and holds up nothing that is done later', async () => {
    fetchMock.mockImplementation(crash);
    await sendWork('', OFFLINETYPE.EDIT, task, renamed('Box'));
    expect(await withQueuedWork([task])).toEqual([task]);
    await work.birth();
    await work.done();
    expect(await withQueuedWork([task])).toEqual([]);
    fetchMock.mockImplementation(async () => answer(200, { id: 1 }));
    await executeQueue();
    expect(await states()).toEqual(['Edit task: Failed 0', 'Litter Born: Done 3', 'Task Done: Done 3']);
  });

  test('takes no older edit along, and comes with no later one', async () => {
    await work.edit();
    fetchMock.mockImplementation(crash);
    await save(noted, 'first');
    expect(await states()).toEqual(['Edit task: Pending 3', 'Edit task: Failed 0']);

    let record: object = task;
    fetchMock.mockImplementation(async (_address, init) => {
      record = { ...record, ...(init?.body && JSON.parse(String(init.body))) };
      return answer(200, record);
    });
    await executeQueue();
    expect(record).toMatchObject({ name: 'Nest' });
    await save(renamed('Box', 'Nest'), 'second');
    expect(record).not.toMatchObject({ notes: 'Hay' });
    await save(noted, 'first');
    expect(record).toMatchObject({ name: 'Box', notes: 'Hay' });
    expect(await states()).toEqual(['Edit task: Done 3']);
  });
});

test('a breeding that was given up, and entered anew offline, is not offered again', async () => {
  const breed = (way: typeof sendWork, form: string) =>
    way('', OFFLINETYPE.SCHEDULEBREED, task, happened, { form });
  fetchMock.mockImplementation(async () => answer(500, {}));
  await breed(sendWork, 'first');
  expect(await withQueuedWork([task])).toEqual([task]);
  await breed(addToQueue, 'second');
  expect(await withQueuedWork([task])).toEqual([]);
});

test('a deletion whose answer was lost is not blamed on somebody else', async () => {
  fetchMock.mockImplementationOnce(offline).mockImplementation(async () => answer(404, {}));
  await work.remove();
  await executeQueue();
  await executeQueue();
  await nextTurn();
  expect(await states()).toEqual(['Task Delete: Done 3']);
  expect(alerts()).toEqual([]);
});

test('an app closed while one request hangs does not send the answered ones again', async () => {
  const server = slowServer();
  await work.birth();
  await work.done(6);
  const run = executeQueue();
  await server.answer(0, answer(200, { id: 1 }));
  await waitFor(async () => expect(await states()).toEqual(['Litter Born: Done 3', 'Task Done: Pending 3']));
  await server.answer(1, answer(200, {}));
  await run;
});

test('work on one task is sent in its order, and waits for what failed', async () => {
  fetchMock.mockImplementationOnce(offline).mockImplementationOnce(async () => answer(200, { birthed: 0 }));
  await work.birth();
  await work.done();
  await executeQueue();
  expect(sent()).toEqual(['litters']);
  await executeQueue();
  expect(sent()).toEqual(['litters', 'plans/9', 'litters', 'events/5/close']);
});

test('a birth that the server has is not sent for another doe, whose own was sent in vain', async () => {
  const ofOther = { ...birth, breedplan: 10 };
  fetchMock.mockImplementation(offline);
  await addToQueue('', OFFLINETYPE.LITTERBORN, taskOf(6), ofOther);
  await work.birth();
  await executeQueue();
  const corrected = (await stored())[1]?.uuid;
  fetchMock.mockImplementation(async (address) =>
    answer(200, address.includes('plans/10') ? { id: 10, birthed: 0 } : { ...born, data: [litter] }),
  );
  await addToQueue('', OFFLINETYPE.LITTERBORN, taskOf(6), ofOther, { corrected });
  await executeQueue();
  expect(await states()).toEqual(['Litter Born: Failed 0']);
});

test('a job replaced while it is sent makes way for the newer one', async () => {
  const server = slowServer();
  await work.done();
  const run = executeQueue();
  await server.reached(1);
  await addToQueue('', OFFLINETYPE.TASKDONE, task, { id: 5, isClosed: 1 });
  await server.answer(0, answer(200, {}));
  await server.answer(1, answer(200, taskOf(5, { closed: 1 })));
  await server.answer(2, answer(200, {}));
  await run;
  expect(sent()).toEqual(['events/5/close', 'events/5', 'events/5/reopen']);
  expect(await states()).toEqual(['Task Done: Done 3']);
});

test('what is discarded while the server is asked about it does not leave any more', async () => {
  const server = slowServer();
  await work.done();
  const run = executeQueue();
  await server.answer(0, answer(503, {}));
  await run;
  const next = executeQueue();
  await server.reached(2);
  await Promise.all((await stored()).map(discardJob));
  await server.answer(1, answer(200, task));
  await next;
  expect(sent()).toEqual(['events/5/close', 'events/5']);
  expect(await stored()).toEqual([]);
});

test('when another request is answered, work without an answer is tried again, refused work is not', async () => {
  const now = jest.spyOn(Date, 'now');
  const retry = async () => {
    now.mockReturnValue(Date.now() + 600_000);
    await retryQueue();
  };
  fetchMock.mockImplementationOnce(offline);
  await work.edit();
  await executeQueue();
  fetchMock.mockImplementation(async () => answer(200, task));
  await retry();
  expect(await states()).toEqual(['Edit task: Done 3']);

  fetchMock.mockImplementation(async () => answer(403, {}));
  await work.birth();
  await work.done();
  await retry();
  await retry();
  expect(await states()).toContain('Litter Born: Pending 2');
  now.mockRestore();
});

test('what the server accepts at once is not followed by older work of its kind', async () => {
  await work.edit();
  await addToQueue('', OFFLINETYPE.LITTERBORN, taskOf(6), birth);
  fetchMock.mockImplementation(async () => answer(422, {}));
  await sendWork('', OFFLINETYPE.LITTERBORN, taskOf(6), birth);
  expect(await stored()).toHaveLength(2);
  fetchMock.mockImplementation(async () => answer(200, task));
  await sendWork('', OFFLINETYPE.LITTERBORN, taskOf(6), birth);
  await sendWork('', OFFLINETYPE.EDIT, task, renamed('Box'));
  expect(await stored()).toEqual([]);
  expect(JSON.parse(String(fetchMock.mock.lastCall?.[1]?.body))).toMatchObject({ name: 'Box' });
});

test('a device without room still sends what is done online, and does not claim to keep the rest', async () => {
  await work.edit();
  jest.spyOn(AsyncStorage, 'multiSet').mockRejectedValueOnce(new Error('database or disk is full'));
  fetchMock.mockImplementation(async () => answer(200, task));
  const edit = await sendWork('', OFFLINETYPE.EDIT, task, renamed('Box'));
  expect(edit).toMatchObject({ ok: true, isWaiting: false });
  expect(sent()).toContain('events/5');
  expect(await stored()).toEqual([]);

  jest.spyOn(AsyncStorage, 'multiSet').mockRejectedValueOnce(new Error('database or disk is full'));
  fetchMock.mockImplementation(offline);
  await expect(sendWork('', OFFLINETYPE.EDIT, task, renamed('Box'))).rejects.toThrow('Network');
});

test.each([
  ['ticks off', () => sendWork('', OFFLINETYPE.TASKDONE, task, { id: 5, isClosed: 0 }), true],
  // Otherwise its form would call the entries saved.
  ['edits', () => sendWork('', OFFLINETYPE.EDIT, task, renamed('Box')), false],
])('who %s a task that was deleted elsewhere hears so once', async (_name, send, ok) => {
  fetchMock.mockImplementation(async () => answer(404, {}));
  expect(await send()).toMatchObject({ ok, isWaiting: false });
  expect(alerts()).toEqual([expect.stringContaining("doesn't exist")]);
  expect(await stored()).toEqual([]);
});

test('a sign-out during a run ends it: nothing more is sent or stored', async () => {
  const server = slowServer();
  await work.birth();
  await work.done();
  const run = executeQueue();
  await server.reached(1);
  await clearAsync();
  await server.answer(0, answer(200, {}));
  await run;
  expect(sent()).toEqual(['litters']);
  expect(await AsyncStorage.getItem('queue_history4')).toBeNull();
  expect(reloads).not.toHaveBeenCalled();
});

describe('a call during a run', () => {
  test('sends what was added meanwhile', async () => {
    const server = slowServer();
    await work.done(6);
    const run = executeQueue();
    await server.reached(1);
    await work.done(7);
    const second = executeQueue();
    await server.answer(0, answer(200, {}));
    await server.answer(1, answer(200, {}));
    await Promise.all([run, second]);
    expect(sent()).toEqual(['events/6/close', 'events/7/close']);
  });

  test('sends again what the line has swallowed meanwhile', async () => {
    const server = slowServer();
    await work.done();
    const run = executeQueue();
    await server.reached(1);
    const second = executeQueue();
    await server.answer(0, answer(503, {}));
    await server.answer(1, answer(200, task));
    await server.answer(2, answer(200, {}));
    await Promise.all([run, second]);
    expect(sent()).toEqual(['events/5/close', 'events/5', 'events/5/close']);
  });

  test('does not use up the runs of refused jobs', async () => {
    const server = slowServer();
    await work.done();
    const run = executeQueue();
    await server.reached(1);
    const second = executeQueue();
    await server.answer(0, answer(403, {}));
    await server.answer(1, answer(200, task));
    await Promise.all([run, second]);
    expect(await states()).toEqual(['Task Done: Pending 2']);
  });
});

test('work is sent for its own account and on its own farm', async () => {
  SetGlobalSettings('', '', '', '', '', {}, [{ key: 'farm_management', status: 'active' }]);
  const farm = { id: 1, name: 'Old Mill' };
  await setActiveFarm(farm);
  await work.done();
  await setActiveFarm({ id: 2, name: 'Hill' });
  await work.done(6);
  await executeQueue();
  expect(sent()).toEqual(['farms/list', 'events/6/close']);

  await clearStorage();
  await signIn(8);
  await setActiveFarm(farm);
  await executeQueue();
  expect(sent()).toHaveLength(2);

  await clearStorage({ isForGood: true });
  await signIn(7);
  await setActiveFarm(farm);
  await executeQueue();
  expect(sent()).toEqual(['farms/list', 'events/6/close', 'farms/list', 'events/5/close']);
});

test('what is entered while a session ends waits for whoever has left', async () => {
  await work.done();
  await clearStorage();
  await work.done(6);
  await signIn(8);
  await executeQueue();
  expect(sent()).toEqual([]);
  await clearStorage();
  await signIn(7);
  await executeQueue();
  expect(sent()).toEqual(['events/5/close', 'events/6/close']);
});

test('days are sent as the account writes them by then', async () => {
  const old = {
    ...{ id: 6, url: '', extra: null, attempt: 3, status: 'Pending' },
    datePattern: 'DD/MM/YYYY',
  };
  const stored = { ...old, uuid: 'a', type: 'Litter Born', params: { ...birth, born: '03/02/2026' } };
  await AsyncStorage.setItem('queue_history4', JSON.stringify([stored]));
  Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' });
  const plan = { id: 8, date: '04/01/2026', name: 'Bo & Ada' };
  const asking = { ...task, date: '03/02/2026', breed: [plan] };
  await addToQueue('', OFFLINETYPE.LITTERBORN, asking, {
    ...birth,
    ...{ breedplan: 8, born: { iso: '2026-02-04' } },
  });
  Object.assign(GlobalSettings, { DateFormat: 'MM/DD/YYYY' });
  const shown = { date: '02/03/2026', breed: [{ ...plan, date: '01/04/2026' }] };
  expect((await getQueueHistory())?.at(-1)?.extra).toMatchObject(shown);
  fetchMock.mockImplementation(async () => answer(200, {}));
  await executeQueue();
  const bodies = fetchMock.mock.calls.map(([, init]) => JSON.parse(String(init?.body)));
  expect(bodies).toMatchObject([{ born: '02/03/2026' }, { born: '02/04/2026' }]);
});

test('work that earlier versions have stored is sent', async () => {
  const old = { url: '', extra: null, attempt: 3, status: 'Pending', reason: '' };
  const edited = { ...task, name: 'Nest' };
  const whole = { id: 9, date: '03/12/2026', buck: 4 };
  const jobs = [
    { ...old, uuid: 'a', id: 5, type: 'Edit task', params: edited },
    { ...old, uuid: 'b', id: 6, type: 'Task Done', params: { id: 6, isClosed: 0, task } },
    { ...old, uuid: 'c', id: 7, type: 'Schedule Breed', params: whole },
    // The server had it, and its answer was lost.
    { ...old, uuid: 'e', id: 4, type: 'Schedule Breed Missed', params: 9, unanswered: 1 },
    // A pregnancy check without a breeding.
    { ...old, uuid: 'd', id: 8, type: 'Schedule Breed Missed', params: null, status: 'Done' },
  ];
  await AsyncStorage.setItem('queue_history4', JSON.stringify(jobs));
  // These jobs name no owner, so they belong to the first account that leaves the device.
  await clearStorage();
  await signIn(7);
  fetchMock.mockImplementation(async (address) =>
    answer(200, address.includes('plans') ? { ...plan, missed: 1 } : task),
  );
  await executeQueue();
  const changes = fetchMock.mock.calls.filter(([, init]) => init?.method === 'PUT');
  expect(changes.map(([, init]) => JSON.parse(String(init?.body)))).toMatchObject([
    { name: 'Nest' },
    { date: '03/12/2026', buck: 4 },
  ]);
  expect(sent()).toContain('events/6/close');
  expect(sent()).not.toContain('plans/9/missed');
  expect((await stored()).map(({ status }) => status)).toEqual(['Done', 'Done', 'Done', 'Done']);
});

test('a history without waiting jobs stays as it is, and the schedule reloads', async () => {
  await work.done();
  await executeQueue();
  const before = await getQueueHistory();
  await executeQueue();
  expect(await getQueueHistory()).toEqual(before);
  expect(reloads).toHaveBeenCalledTimes(2);
});
