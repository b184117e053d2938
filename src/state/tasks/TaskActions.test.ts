import type { Breeder } from '#/api/breeders/Breeder';
import { getTaskAll } from '#/api/LocalCache';
import type { Task } from '#/api/tasks/Task';
import { AppEventBus, EventSubscription } from '#/core/events';
import { storeSettings } from '#/core/settings/currentSettings';
import { setFormats } from '#/core/settings/GlobalSettings';
import type { User } from '#/core/settings/UserSettings';
import { getQueueHistory } from '#/offline/queueHistory';
import { sendWork } from '#/offline/sendWork';
import { platformFetch } from '#/platform/http';
import { store } from '#/state/store';
import { TaskActions } from './TaskActions';
import { firstQuestion, type TaskQuestion } from './TaskQuestion';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn(), setCrashUser: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));
jest.mock('#/platform/secureStore', () => ({ getSecret: async () => 'session=1' }));

const fetchMock = jest.mocked(platformFetch);
const headers = { 'content-type': 'application/json' };
const answerWith = (status: number, body: unknown) =>
  fetchMock.mockImplementation(async () => new Response(JSON.stringify(body), { status, headers }));

const task = (id: number, members: Partial<Task> = {}): Task => ({
  id,
  name: `Task ${id}`,
  date: '03/10/2026',
  type: 'general',
  closed: 0,
  archived: 0,
  ...members,
});
const page = (data: Task[], current_page = 1, last_page = 1) => ({ data, current_page, last_page });
const ask = (members: Partial<TaskQuestion> = {}) => ({ ...firstQuestion, ...members });

/** Shows the tasks that the question asks for, with this answer of the server. */
async function load(question: TaskQuestion, body: unknown) {
  answerWith(200, body);
  store.dispatch(TaskActions.db_fetch_task_success(question));
  await store.dispatch(TaskActions.fecth_tasks(question));
}
const shown = () => store.getState().taskData.localTask.map(({ id }) => id);
const show = (question: TaskQuestion) => {
  store.dispatch(TaskActions.db_fetch_task_success(question));
  return shown();
};

beforeEach(() => store.dispatch(TaskActions.reset_tasks()));

const many = Array.from({ length: 61 }, (_, index) => task(index + 1));

test('pages follow one another, and the last one ends the list', async () => {
  await load(ask(), page(many.slice(0, 30), 1, 3));
  await load(ask({ page: 2 }), page(many.slice(30, 60), 2, 3));
  expect(shown()).toHaveLength(60);
  await load(ask(), page(many.slice(1, 31), 1, 3));
  expect(shown()).toHaveLength(30);
  expect(shown()[0]).toBe(2);
  await load(ask(), page([task(7)]));
  expect(shown()).toEqual([7]);
});

test('a tab leaves the tasks of the others to a breeder who loses the network', async () => {
  const weighing = task(2, { type: 'breeder', date: '03/01/2026' });
  await load(ask(), page([weighing, task(1)]));
  await load(ask({ tab: 'general' }), page([task(1), task(3, { date: '02/01/2026' })]));
  await load(ask({ tab: 'archived' }), page([task(4, { closed: 1 })]));
  await load(ask({ keyword: 'weigh' }), page([weighing]));
  expect(show(ask())).toEqual([3, 2, 1]);
  expect(show(ask({ tab: 'breeder' }))).toEqual([2]);
  expect(show(ask({ tab: 'archived' }))).toEqual([4]);
  expect(show(ask({ keyword: 'TASK 3' }))).toEqual([3]);
});

test('a late answer to another question is not shown', async () => {
  answerWith(200, page([task(1)]));
  const search = ask({ keyword: 'nails' });
  show(search);
  const late = store.dispatch(TaskActions.fecth_tasks(search));
  show(ask({ tab: 'litter' }));
  await late;
  expect(shown()).toEqual([]);
});

test('a search goes on when another device has changed the date format', () => {
  const search = ask({ tab: 'litter', keyword: 'nails' });
  show(search);
  AppEventBus.publish(EventSubscription.DateFormatEvent);
  expect(store.getState().taskData.question).toEqual(search);
});

test('tasks stand by day when another device has changed the date format, and a damaged day asks once', async () => {
  const writing = (date_format_js: string) => ({ date_format_js, weight_slug: 'lbs' }) as User;
  setFormats(writing('MM/DD/YYYY'));
  /** Resolves with how often the settings were asked for. */
  const follow = async (tasks: Task[]) => {
    fetchMock.mockClear();
    fetchMock.mockImplementation(async (address) => {
      const isSettings = address.includes('getDataCurrent');
      const answer = isSettings ? { user: writing('DD/MM/YYYY') } : page(tasks);
      return new Response(JSON.stringify(answer), { headers });
    });
    show(ask());
    await store.dispatch(TaskActions.fecth_tasks(ask()));
    return fetchMock.mock.calls.filter(([address]) => address.includes('getDataCurrent')).length;
  };
  // Both days exist in the other format, too, but not in this order.
  const rows = [task(1, { date: '05/11/2026' }), task(2, { date: '02/12/2026' })];
  expect(await follow(rows)).toBe(1);
  expect(shown()).toEqual([1, 2]);
  const damaged = task(3, { date: '30/11/-0001' });
  expect([await follow([damaged, ...rows]), await follow([damaged, ...rows])]).toEqual([1, 0]);
  setFormats(writing('MM/DD/YYYY'));
});

test('offline work shows at once, waits in the queue, and is on the device', async () => {
  const plan = { id: 9, edit: { from: {}, to: { date: { iso: '2026-03-10' } } } };
  await load(ask(), page([task(1), task(2), task(3), task(4)]));
  await store.dispatch(TaskActions.task_done_db(task(1), 0));
  await store.dispatch(TaskActions.delete_task_db(task(2)));
  await store.dispatch(TaskActions.schedule_breed_plan_update(task(3), plan));
  expect(shown()).toEqual([4]);
  expect(show(ask({ tab: 'archived' }))).toEqual([1]);
  expect(await getQueueHistory()).toMatchObject([
    { id: 1, type: 'Task Done', params: { id: 1, isClosed: 0 } },
    { id: 2, type: 'Task Delete', params: 2 },
    { id: 3, type: 'Schedule Breed', params: plan },
  ]);
  expect((await getTaskAll())?.tasks.map(({ id, closed }) => [id, closed])).toEqual([
    [1, 1],
    [3, undefined],
    [4, 0],
  ]);
});

test('an offline edit shows the new subject at once; only what was touched waits', async () => {
  const of = (id: number) => ({ breeders: [{ id } as Breeder] });
  const nest = task(9, { type: 'breeder', type_id: 5, ...of(5) });
  await load(ask(), page([nest]));
  const about = (id: number) => ({ about: { type: 'breeder' as const, id, name: '' } });
  await store.dispatch(TaskActions.update_task_db(nest, { from: about(5), to: about(6) }, of(6)));
  expect(store.getState().taskData.localTask).toMatchObject([{ id: 9, type_id: 6, ...of(6) }]);
  const waiting = (await getQueueHistory())?.find(({ id }) => id === 9);
  expect(waiting?.params).toEqual({ id: 9, edit: { from: about(5), to: about(6) } });
});

test('a task stays where it is until the server accepts the change', async () => {
  await load(ask(), page([task(1)]));
  answerWith(403, { message: 'No permission' });
  expect(await store.dispatch(TaskActions.done_task(task(1), 0))).toBe(false);
  expect(await store.dispatch(TaskActions.delete_task(task(1)))).toBe(false);
  expect(shown()).toEqual([1]);
  answerWith(200, { success: true, event: task(1, { closed: 1 }) });
  expect(await store.dispatch(TaskActions.done_task(task(1), 0))).toBe(true);
  expect(shown()).toEqual([]);
});

test('a task that was taken out of the archive is not closed again by what still waits', async () => {
  await storeSettings({ user: { id: 1 } as User });
  await store.dispatch(TaskActions.task_done_db(task(31), 0));
  const waiting = async () => (await getQueueHistory())?.filter(({ id }) => id === 31);
  answerWith(403, { message: 'No permission' });
  expect(await store.dispatch(TaskActions.unArchive(31))).toBe(false);
  expect(await waiting()).toHaveLength(1);
  answerWith(200, {});
  expect(await store.dispatch(TaskActions.unArchive(31))).toBe(true);
  expect(await waiting()).toEqual([]);
});

test.each<[string, () => Promise<unknown>]>([
  ['online, a missed', () => store.dispatch(TaskActions.schedule_breed_missed(null, 9, sendWork))],
  ['online, a deleted', () => store.dispatch(TaskActions.delete_plan(9))],
  ['offline, a missed', () => store.dispatch(TaskActions.schedule_breed_missed(task(1), 9))],
])('%s breeding takes all its tasks from the device', async (_case, miss) => {
  const ofPlan = (breed_id: number) => many.slice(0, 30).map((one) => ({ ...one, breed_id }));
  await load(ask(), page(ofPlan(8), 1, 2));
  await load(ask({ page: 2 }), page([task(40, { breed_id: 9 }), task(41, { breed_id: 9, closed: 1 })], 2, 2));
  answerWith(200, { status: true });
  await miss();
  expect(store.getState().taskData.tasks.map(({ breed_id }) => breed_id)).not.toContain(9);
  expect(shown()).toHaveLength(30);
});
