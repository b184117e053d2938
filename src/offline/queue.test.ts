import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';

import { clearAsync } from '#/api/LocalCache';
import type { Task } from '#/api/tasks/Task';
import { AppEventBus, EventSubscription } from '#/core/events';
import { storeSettings } from '#/core/settings/currentSettings';
import type { User } from '#/core/settings/UserSettings';
import { showAlert } from '#/platform/alert';
import { platformFetch } from '#/platform/http';
import { addToQueue } from './addToQueue';
import { OFFLINETYPE, type OfflineQueueJob, type OfflineWork } from './OfflineQueueJob';
import { executeQueue } from './queue';
import { getQueueHistory } from './queueHistory';
import { clearForSignIn, returnHeldQueue } from './queueOwner';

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
const alerts = () => jest.mocked(showAlert).mock.calls.map(([{ message }]) => message);

const task = { id: 5, name: 'Nest box' } as Task;
const birth = { breedplan: 9, kits_amount: '7' } as OfflineWork['Litter Born'];
const work = {
  edit: () => addToQueue('', OFFLINETYPE.EDIT, 5, task),
  done: (id = 5) => addToQueue('', OFFLINETYPE.TASKDONE, id, { id, isClosed: 0, task }),
  remove: () => addToQueue('', OFFLINETYPE.TASKDELETE, 5, 5),
  birth: () => addToQueue('', OFFLINETYPE.LITTERBORN, 5, birth),
  missed: () => addToQueue('', OFFLINETYPE.SCHEDULEBREEDMISSED, 5, 9),
  withoutTask: () => addToQueue('', OFFLINETYPE.TASKDONE, null, { id: 5, isClosed: 0, task }),
};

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
  fetchMock.mockImplementation(async () => answer(200, { success: true }));
});

describe('what waits', () => {
  test.each<[string, (keyof typeof work)[], string[]]>([
    ['the last word on a task counts', ['edit', 'done', 'remove'], ['Task Delete']],
    ['a birth outlives the "done" after it', ['birth', 'done'], ['Litter Born', 'Task Done']],
    ['a corrected birth takes its turn', ['birth', 'done', 'birth'], ['Task Done', 'Litter Born']],
    [
      'an edit does not replace a missed breeding',
      ['missed', 'edit'],
      ['Schedule Breed Missed', 'Edit task'],
    ],
    ['nothing overtakes', ['edit', 'birth', 'done'], ['Litter Born', 'Task Done']],
    ['without a task, nothing is replaced', ['withoutTask', 'withoutTask'], ['Task Done', 'Task Done']],
  ])('%s', async (_name, steps, types) => {
    await Promise.all(steps.map((step) => work[step]()));
    expect((await stored()).map((job) => job.type)).toEqual(types);
  });
});

describe('what becomes of a job', () => {
  const page = 'text/html; charset=UTF-8';
  const noWord = 'API request failed. Please try again later.';
  test.each<[string, () => Promise<Response>, string, string | undefined, string | undefined]>([
    ['accepted', async () => answer(200, { success: true }), 'Done 3', '', 'Task done successfully'],
    ['accepted, no body', async () => answer(204, ''), 'Done 3', '', 'Task done successfully'],
    ['403', async () => answer(403, { message: 'Not yours' }), 'Pending 2', '"Not yours"', 'Not yours'],
    ['bad date', async () => answer(422, { errors: { date: ['Bad'] } }), 'Pending 2', '"Bad"', 'Bad'],
    ['404', async () => answer(404, {}), 'Pending 2', undefined, 'Sorry, something went wrong'],
    ['a portal page', async () => answer(200, '<html>', 'text/html'), 'Pending 2', undefined, noWord],
    [
      'error page',
      async () => answer(502, '<html>', page),
      'Pending 2',
      '"The server sent an error page."',
      noWord,
    ],
    ['no network', offline, 'Pending 3', '"Network request failed"', expect.stringContaining('internet')],
    ['401', async () => answer(401, {}), 'Pending 3', expect.any(String), expect.stringContaining('Expired')],
  ])('%s', async (_name, server, state, reason, told) => {
    fetchMock.mockImplementation(server);
    await work.done();
    await executeQueue();
    expect(await states()).toEqual([`Task Done: ${state}`]);
    expect((await stored())[0]?.reason).toEqual(reason);
    expect(alerts()).toEqual([told]);
    expect(reloads).toHaveBeenCalledWith({ type: 'Active' });
  });

  test('a server error is told once and costs a run; after three the job has failed for good', async () => {
    fetchMock.mockImplementation(async () => answer(500, { message: 'SQL' }));
    await work.birth();
    await executeQueue();
    expect(alerts()).toEqual(['SQL']);
    await executeQueue();
    expect(await states()).toEqual(['Litter Born: Pending 1']);
    await executeQueue();
    await executeQueue();
    expect(await states()).toEqual(['Litter Born: Failed 0']);
    expect(sent()).toHaveLength(3);
  });

  test('a weighing that the server does not confirm was not saved', async () => {
    fetchMock.mockImplementation(async () => answer(200, { message: 'Later' }));
    const weighing = { param: { date: '05/01/2025', weight: 40 }, litterId: 3 };
    await addToQueue('', OFFLINETYPE.LITTERENTIREWEIGHT, 5, weighing);
    await executeQueue();
    expect(await states()).toEqual(['Litter Entire Weight: Pending 2']);
  });
});

test('every kind reaches its own address', async () => {
  const weighing = { date: '', kits_weighed: 0, kits: [] };
  const add = [
    addToQueue('', OFFLINETYPE.EDIT, 1, task),
    addToQueue('', OFFLINETYPE.PREGCHECK, 2, { date: '', event_id: 2, result: 'miss' }),
    addToQueue('', OFFLINETYPE.SCHEDULEBREED, 3, { id: 9, date: '', is_future_breeding: false }),
    addToQueue('', OFFLINETYPE.SCHEDULEBREEDMISSED, 4, 9),
    addToQueue('', OFFLINETYPE.LITTERINDIVIDUALWEIGHT, 5, { param: weighing, litterId: 3 }),
    addToQueue('', OFFLINETYPE.LITTERENTIREWEIGHT, 6, { param: { date: '', weight: 1 }, litterId: 3 }),
    addToQueue('', OFFLINETYPE.LITTERBORN, 7, birth),
    addToQueue('', OFFLINETYPE.TASKDONE, 8, { id: 8, isClosed: 1, task }),
    addToQueue('', OFFLINETYPE.TASKDELETE, 9, 9),
  ];
  await Promise.all(add);
  fetchMock.mockImplementation(async () => answer(200, { success: true, status: true }));
  await executeQueue();
  const methods = fetchMock.mock.calls.map(([, init]) => init?.method);
  expect(sent().map((address, index) => `${methods[index]} ${address}`)).toEqual([
    'PUT events/5',
    'POST events/2/pregnancy-check',
    'PUT plans/9',
    'POST plans/9/missed',
    'POST litters/3/weigh',
    'POST litters/3/weigh/bulk',
    'POST litters',
    'GET events/8/reopen',
    'DELETE events/9',
  ]);
  expect((await stored()).every((job) => job.status === 'Done')).toBe(true);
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
  fetchMock.mockImplementationOnce(offline);
  await work.birth();
  await work.done();
  await executeQueue();
  expect(sent()).toEqual(['litters']);
  await executeQueue();
  expect(sent()).toEqual(['litters', 'litters', 'events/5/close']);
});

test.each<(keyof typeof work)[][]>([[['edit', 'done', 'done']], [['done', 'edit']]])(
  'after %j, what was typed into the task reaches the server, and that it is done',
  async (steps) => {
    for (const step of steps) await work[step]();
    await executeQueue();
    expect(await states()).toEqual(['Task Done: Done 3']);
    expect(sent()).toEqual(['events/5', 'events/5/close']);
  },
);

test('a job replaced while it is sent leaves the newer one waiting', async () => {
  const server = slowServer();
  await work.edit();
  const run = executeQueue();
  await server.reached(1);
  await work.done();
  await server.answer(0, answer(200, {}));
  await run;
  expect(await states()).toEqual(['Task Done: Pending 3']);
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
    await executeQueue();
    await server.answer(0, answer(200, {}));
    await server.answer(1, answer(200, {}));
    await run;
    expect(sent()).toEqual(['events/6/close', 'events/7/close']);
  });

  test('does not use up the runs of failed jobs', async () => {
    const server = slowServer();
    await work.done();
    const run = executeQueue();
    await server.reached(1);
    await executeQueue();
    await server.answer(0, answer(500, {}));
    await run;
    expect(await states()).toEqual(['Task Done: Pending 2']);
  });
});

test.each([
  ['the same account', 7, ['events/5/close']],
  ['another account', 8, []],
])('after a new sign-in, unsent work goes on for %s', async (_name, id, expected) => {
  await storeSettings({ user: { id: 7 } as User });
  await work.done();
  await clearForSignIn();
  expect(await stored()).toEqual([]);
  await returnHeldQueue({ id } as User);
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(sent()).toEqual(expected);
});

test('a history without waiting jobs stays as it is, and the schedule reloads', async () => {
  await work.done();
  await executeQueue();
  const before = await getQueueHistory();
  await executeQueue();
  expect(await getQueueHistory()).toEqual(before);
  expect(reloads).toHaveBeenCalledTimes(2);
});
