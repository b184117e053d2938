import AsyncStorage from '@react-native-async-storage/async-storage';

import { removeActiveFarm, setActiveFarm } from '#/api/LocalCache';
import type { Task } from '#/api/tasks/Task';
import { type Dice, playAtRandom } from '#/core/playAtRandom';
import { storeSettings } from '#/core/settings/currentSettings';
import { SetGlobalSettings } from '#/core/settings/GlobalSettings';
import type { User } from '#/core/settings/UserSettings';
import { platformFetch } from '#/platform/http';
import { addToQueue } from './addToQueue';
import { clearDevice } from './clearDevice';
import { OFFLINETYPE, type OfflineQueueJob, type OfflineWork } from './OfflineQueueJob';
import { executeQueue } from './queue';
import { outcomeOf } from './runJob';
import { sendWork } from './sendWork';
import { unsentJobs } from './unsentJobs';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn(), setCrashUser: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));
jest.mock('#/platform/secureStore', () => ({
  getSecret: async () => 'session=1',
  removeSecret: async () => {},
}));

/*
 * One phone, two accounts with two farms each, and a server that may be down, refuse, or do the work and lose its answer.
 * Whatever happens in whichever order: in the end each piece of work is on the server once, in its own barn and with its
 * newest value, or the queue still names it.
 */

type Row = { name: string; notes: string; closed: 0 | 1 };
type Barn = { tasks: Map<number, Row>; births: Map<number, unknown> };
type Fault = 'none' | 'not heard' | 'answer lost' | 'down' | 'refused' | 'killed';

const accounts = [1, 2];
const farms = [1, 2];
const barnId = (account: number, farm: number) => account * 1000 + farm * 100;
const planOf = (task: number) => task + 50;

class Server {
  readonly barns = new Map<number, Barn>();
  readonly faults: string[] = [];
  account = 1;
  readonly farmOf = new Map(accounts.map((account) => [account, 1]));
  fault: () => Fault = () => 'none';
  onKill = () => {};

  constructor() {
    for (const account of accounts)
      for (const farm of farms) {
        const id = barnId(account, farm);
        const tasks = [1, 2, 3].map((task): [number, Row] => [id + task, { name: '', notes: '', closed: 0 }]);
        this.barns.set(id, { tasks: new Map(tasks), births: new Map() });
      }
  }

  get barn() {
    return this.barns.get(barnId(this.account, this.farmOf.get(this.account) ?? 0)) as Barn;
  }

  readonly fetch = async (address: string, init?: RequestInit): Promise<Response> => {
    const fault = this.fault();
    if (fault === 'not heard') throw new Error('Network request failed');
    if (fault === 'down') return this.reply(503, {});
    if (fault === 'refused') return this.reply(403, { message: 'No' });
    const farm = /active_farm_id=(\d+)/.exec(address)?.[1];
    if (farm) this.farmOf.set(this.account, Number(farm));
    const path = address.replace(/^.*?admin\/|\?.*/g, '');
    const [status, body] = this.answer(`${init?.method} ${path}`, JSON.parse(String(init?.body ?? '{}')));
    if (fault === 'killed') this.onKill();
    if (fault !== 'none') throw new Error('Network request failed');
    return this.reply(status, body);
  };

  private reply = (status: number, body: unknown) =>
    new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });

  private answer(request: string, body: Record<string, unknown>): [number, unknown] {
    const [method, resource, idText, action] = request.split(/[ /]/);
    if (resource === 'farms') return [200, {}];
    const { tasks, births } = this.barn;
    const id = Number(resource === 'litters' ? body.breedplan : idText);
    const isKnown = [...this.barn.tasks.keys()].some(
      (task) => Math.floor(task / 100) === Math.floor(id / 100),
    );
    if (tasks.size > 0 && !isKnown) this.faults.push(`In another's barn: ${request}`);
    if (resource === 'plans') return [200, { id, birthed: births.has(id) ? 1 : 0 }];
    if (resource === 'litters') {
      if (births.has(id) && births.get(id) === body.notes)
        this.faults.push(`Sent twice: ${String(body.notes)}`);
      if (body.given_id === 'taken' || births.has(id)) return [422, { errors: { given_id: ['Taken'] } }];
      births.set(id, body.notes);
      return [200, { id }];
    }
    if (method === 'DELETE') tasks.delete(id);
    const row = tasks.get(id);
    if (!row) return method === 'DELETE' ? [200, { success: true }] : [404, {}];
    if (method === 'PUT') Object.assign(row, { name: body.name, notes: body.notes });
    if (action) row.closed = action === 'close' ? 1 : 0;
    return [200, { id, type: 'general', date: '', ...row }];
  }
}

/** What one task should be in the end: any of these values. Undefined when the user has given the work up. */
type Wish = { name?: string[]; closed?: (0 | 1)[]; born?: boolean; isDeleted?: boolean };

async function play({ oneOf }: Dice, steps: string[]) {
  const server = new Server();
  jest.mocked(platformFetch).mockImplementation(server.fetch);
  const wishes = new Map<number, Wish>();
  const notes = new Map<number, string>();
  let farm = 1;
  let count = 0;

  const arrive = async (at: number) => {
    // The queue may be asked to run while the server still shows the former farm.
    await executeQueue();
    server.farmOf.set(server.account, at);
    farm = at;
    await setActiveFarm({ id: at, name: `Farm ${at}` });
  };
  async function signIn(account: number, at: number) {
    server.account = account;
    await storeSettings({ user: { id: account } as User });
    await arrive(at);
  }
  await AsyncStorage.clear();
  await signIn(1, 1);

  const wishOf = (task: number) => {
    const wish = wishes.get(task) ?? {};
    wishes.set(task, wish);
    return wish;
  };
  const rowOf = (id: number): Task => {
    const row = server.barn.tasks.get(id) ?? { name: '', notes: '', closed: 0 };
    return { id, type: 'general', date: '', ...row, closed: wishOf(id).closed?.at(-1) ?? row.closed };
  };

  /** Offline the queue keeps it; online the wish counts when the server has accepted it, and may when nobody answers. */
  async function work<Type extends OFFLINETYPE>(
    type: Type,
    id: number,
    params: OfflineWork[Type],
    wish: Wish,
  ) {
    const old = wishOf(id);
    const isOnline = oneOf([true, false]);
    steps.push(`${isOnline ? 'online' : 'offline'} ${type} ${id} ${JSON.stringify(params)}`);
    if (!isOnline) {
      await addToQueue('', type, rowOf(id), params);
      return void wishes.set(id, { ...old, ...wish });
    }
    const answer = await sendWork(type, params).catch(() => null);
    const outcome = answer ? outcomeOf(type, answer) : 'unanswered';
    steps.push(`  ${outcome}`);
    if (outcome === 'accepted') wishes.set(id, { ...old, ...wish });
    if (outcome === 'unanswered') wishes.set(id, {});
  }

  const moves = {
    async edit(id: number) {
      const name = `name ${(count += 1)}`;
      const from = { name: rowOf(id).name, notes: rowOf(id).notes };
      await work(OFFLINETYPE.EDIT, id, { id, edit: { from, to: { ...from, name } } }, { name: [name] });
    },
    async turnDone(id: number) {
      const isClosed = rowOf(id).closed;
      await work(OFFLINETYPE.TASKDONE, id, { id, isClosed }, { closed: [isClosed === 1 ? 0 : 1] });
    },
    async birth(id: number) {
      const given_id = oneOf(['free', 'taken']);
      const report = { breedplan: planOf(id), given_id, notes: `birth ${(count += 1)}` };
      await work(OFFLINETYPE.LITTERBORN, id, report as OfflineWork['Litter Born'], { born: true });
    },
    async remove(id: number) {
      if (oneOf([true, false, false, false])) await work(OFFLINETYPE.TASKDELETE, id, id, { isDeleted: true });
    },
    async editElsewhere(id: number) {
      const text = `note ${(count += 1)}`;
      steps.push(`elsewhere ${id} ${text}`);
      const row = server.barn.tasks.get(id);
      if (row) row.notes = text;
      notes.set(id, text);
    },
    async run() {
      let isDead = false;
      let device: object | null = null;
      const { __INTERNAL_MOCK_STORAGE__: storage } = AsyncStorage as unknown as {
        __INTERNAL_MOCK_STORAGE__: Record<string, string>;
      };
      server.onKill = () => {
        isDead = true;
        device = { ...storage };
      };
      const usual = server.fault;
      server.fault = () => (isDead ? 'not heard' : oneOf([usual(), usual(), 'killed']));
      steps.push('run');
      await executeQueue();
      server.fault = usual;
      // Whatever the app did after its end has never been.
      if (device) {
        steps.push('  killed');
        await AsyncStorage.clear();
        await AsyncStorage.multiSet(Object.entries(device));
      }
    },
    async weather() {
      const fault = oneOf<Fault>(['none', 'none', 'not heard', 'answer lost', 'down', 'refused']);
      steps.push(`weather: ${fault}`);
      server.fault = () => oneOf(['none', fault]);
    },
    async leave() {
      const isForGood = oneOf([true, false]);
      const next = oneOf(accounts);
      await executeQueue();
      const left = isForGood ? await unsentJobs({ isOnAllFarms: true }) : [];
      steps.push(`${isForGood ? 'log-out' : 'session lost'}, dropped ${left.length}, then account ${next}`);
      // The user has agreed to lose it.
      for (const { id } of left) wishes.set(Number(id), {});
      await clearDevice({ isForGood });
      await signIn(next, oneOf(farms));
    },
    async switchFarm() {
      const next = oneOf(farms);
      steps.push(`farm ${next}`);
      await executeQueue();
      await removeActiveFarm();
      await arrive(next);
    },
  };

  const names = Object.keys(moves) as (keyof typeof moves)[];
  for (let step = 0; step < 60; step += 1) {
    const id = barnId(server.account, farm) + oneOf([1, 2, 3]);
    if (!wishOf(id).isDeleted) await moves[oneOf(names)](id);
  }

  // A quiet evening: everybody signs in once more, on each farm.
  server.fault = () => 'none';
  const unsent: OfflineQueueJob[] = [];
  for (const account of accounts) {
    for (const at of farms) {
      await clearDevice();
      await signIn(account, at);
      for (let run = 0; run < 3; run += 1) await executeQueue();
      unsent.push(...(await unsentJobs()));
    }
  }
  return { server, wishes, notes, unsent };
}

function faultsOf({ server, wishes, notes, unsent }: Awaited<ReturnType<typeof play>>) {
  const faults = [...server.faults];
  const rows = new Map([...server.barns.values()].flatMap(({ tasks }) => [...tasks]));
  const births = new Map([...server.barns.values()].flatMap(({ births: all }) => [...all]));
  for (const [id, wish] of wishes) {
    const row = rows.get(id);
    // The queue names what was refused, and what waits behind it.
    const isNamed = unsent.some((job) => job.id === id);
    if (isNamed) continue;
    const expect = (isMet: boolean, what: string) => isMet || faults.push(`${id}: ${what}`);
    if (wish.isDeleted) expect(!row, 'is not deleted');
    if (wish.born) expect(births.has(planOf(id)), 'the birth is lost');
    if (!row || wish.isDeleted) continue;
    if (wish.name) expect(wish.name.includes(row.name), `"${row.name}" in place of "${wish.name}"`);
    if (wish.closed) expect(wish.closed.includes(row.closed), `closed ${row.closed}`);
    if (notes.has(id)) expect(row.notes === notes.get(id), `"${row.notes}" in place of "${notes.get(id)}"`);
  }
  return faults;
}

test('in any order of events, work arrives once and in its place, or is named', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  SetGlobalSettings('', '', '', '', '', {}, [{ key: 'farm_management', status: 'active' }]);
  await playAtRandom(60, async (dice, steps) => faultsOf(await play(dice, steps)));
});
