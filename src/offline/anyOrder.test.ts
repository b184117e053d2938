import AsyncStorage from '@react-native-async-storage/async-storage';

import type { BreedPlan, BreedPlanBody } from '#/api/breeding/BreedPlan';
import { removeActiveFarm, setActiveFarm } from '#/api/LocalCache';
import type { Task } from '#/api/tasks/Task';
import { TaskService } from '#/api/tasks/TaskService';
import type { Day } from '#/core/dates/Day';
import { AppEventBus, EventSubscription } from '#/core/events';
import { refreshChecks } from '#/core/hooks/prefetchChecks';
import { type Dice, playRandomGames } from '#/core/playRandomGames';
import { isLockHeld } from '#/core/records/withLock';
import { isProcessed } from '#/core/requests/isProcessed';
import { setFarmSwitcher } from '#/core/requests/ownFarmCheck';
import { isRefused } from '#/core/requests/refusal';
import { sameJson } from '#/core/sameJson';
import { storeSettings } from '#/core/settings/currentSettings';
import { GlobalSettings, SetGlobalSettings } from '#/core/settings/GlobalSettings';
import type { User } from '#/core/settings/UserSettings';
import { platformFetch } from '#/platform/http';
import { addToQueue } from './addToQueue';
import { clearStorage } from './clearStorage';
import { switchToOwnFarm } from './farm/switchToOwnFarm';
import { OFFLINETYPE, type OfflineQueueJob, type OfflineWork } from './OfflineQueueJob';
import { executeQueue } from './queue';
import { discardJob, followersOf, getQueueHistory, hasFailed, isEdit, nextOf } from './queueHistory';
import { sendUnqueued } from './sendUnqueued';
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
 * One phone, two accounts with two farms each, a second device that works in them too, and a server that may be down,
 * refuse, say nothing for long, or do the work and lose its answer. Whatever happens in whichever order: in the end each
 * piece of work is on the server once, in its own barn and with its newest value, or the queue still names it.
 */

type Row = { name: string; notes: string; closed: 0 | 1 };
type Plan = { buck: number; day: number; chain: number; missed?: 1 };
type Litter = { plan: number; day: number; kits: string; notes: string };
type Barn = { tasks: Map<number, Row>; plans: Map<number, Plan>; litters: Litter[] };
type Fault =
  'none' | 'not heard' | 'answer lost' | 'down' | 'refused' | 'crash' | 'late crash' | 'killed' | 'hangs';

const accounts = [1, 2];
const farms = [1, 2];
const barnId = (account: number, farm: number) => account * 1000 + farm * 100;
/** Of each barn: two tasks without a breeding, two that ask for a birth, and two that ask for a breeding. */
const general = [1, 2];
const kindles = [3, 4];
const breedings = [5, 6];
/** The breeding of a task and its doe both have the task's number plus 50. */
const planOf = (task: number) => task + 50;
const taskOf = (plan: number) => plan - 50;
const dayOf = (day: number) => ({ iso: `2026-02-0${day}` });
const formats = ['DD/MM/YYYY', 'MM/DD/YYYY'] as const;

const nextTurn = () => new Promise((resolve) => setTimeout(resolve));

class Server {
  readonly barns = new Map<number, Barn>();
  account = 1;
  readonly farmOf = new Map(accounts.map((account) => [account, 1]));
  readonly formatOf = new Map<number, string>(accounts.map((account) => [account, formats[0]]));
  fault: () => Fault = () => 'none';
  onKill = () => {};
  /** Counts failed requests. A refusal or crash counts only for requests about farms and settings. */
  unanswered = 0;
  /** Ends the requests that hang. */
  readonly hanging: (() => void)[] = [];

  constructor() {
    for (const account of accounts)
      for (const farm of farms) {
        const id = barnId(account, farm);
        const numbers = [...general, ...kindles, ...breedings].map((task) => id + task);
        const tasks = numbers.map((task): [number, Row] => [task, { name: '', notes: '', closed: 0 }]);
        const plans = numbers.map((task): [number, Plan] => [planOf(task), { buck: 1, day: 1, chain: 1 }]);
        this.barns.set(id, { tasks: new Map(tasks), plans: new Map(plans), litters: [] });
      }
  }

  get barn() {
    return this.barns.get(barnId(this.account, this.farmOf.get(this.account) ?? 0)) as Barn;
  }
  private get isDayFirst() {
    return this.formatOf.get(this.account) === formats[0];
  }
  /** Day and month are both below 13, so that a date can be read in the wrong format. */
  write = (day: number) => (this.isDayFirst ? `0${day}/02/2026` : `02/0${day}/2026`);
  private read = (text: unknown) => Number(String(text).split('/')[this.isDayFirst ? 0 : 1]);

  readonly fetch = async (address: string, init?: RequestInit): Promise<Response> => {
    const fault = this.fault();
    const isHeard = ['refused', 'crash', 'late crash'].includes(fault) && !/farms|settings/.test(address);
    if (fault !== 'none' && !isHeard) this.unanswered += 1;
    if (fault === 'crash') return this.reply(500, {});
    if (fault === 'not heard') throw new Error('Network request failed');
    if (fault === 'down') return this.reply(503, {});
    if (fault === 'refused') return this.reply(403, { message: 'No' });
    const farm = /active_farm_id=(\d+)/.exec(address)?.[1];
    if (farm) this.farmOf.set(this.account, Number(farm));
    const path = address.replace(/^.*?admin\/|\?.*/g, '');
    const [status, body] = this.answer(`${init?.method} ${path}`, JSON.parse(String(init?.body ?? '{}')));
    if (fault === 'late crash') return this.reply(500, {});
    if (fault === 'killed') this.onKill();
    // Each save waits for the settings, so that request fails at once in place of hanging.
    if (fault === 'hangs' && !address.includes('settings'))
      await new Promise<void>((resolve) => this.hanging.push(resolve));
    if (fault !== 'none') throw new Error('Network request failed');
    return this.reply(status, body);
  };

  private reply = (status: number, body: unknown) =>
    new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });

  showPlan(id: number): BreedPlan {
    const { buck, day, chain, missed = 0 } = this.barn.plans.get(id) as Plan;
    const breeders = [
      { id: buck, sex: 'buck' },
      { id, sex: 'doe' },
    ];
    const birthed = this.barn.litters.some(({ plan }) => plan === id) ? 1 : 0;
    const members = { id, name: '', date: this.write(day), breeders, birthed, missed };
    return { ...members, breed_chain_id: chain } as BreedPlan;
  }

  private answer(request: string, body: Record<string, unknown>): [number, unknown] {
    const [method, resource, idText, action] = request.split(/[ /]/);
    const { tasks, plans, litters } = this.barn;
    const id = Number(idText);
    if (resource === 'farms') return [200, {}];
    if (resource === 'users') {
      const date_format_js = this.formatOf.get(this.account);
      return [200, { user: { id: this.account, date_format_js } }];
    }
    if (resource === 'breeders') {
      const own = litters.filter(({ plan }) => plan === id);
      const data = own.map(({ day, kits }) => ({ born: this.write(day), kits_live: kits, given_id: 'free' }));
      return [200, { data }];
    }
    if (resource === 'plans') {
      const plan = plans.get(id);
      if (!plan) return [404, {}];
      if (action) plan.missed = 1;
      if (method === 'PUT')
        plans.set(id, {
          buck: Number(body.buck),
          day: this.read(body.date),
          chain: Number(body.breed_chain_id),
        });
      return [200, { status: true, ...this.showPlan(id) }];
    }
    if (resource === 'litters') {
      const plan = Number(body.breedplan);
      if (!plans.has(plan) || body.given_id === 'taken') return [422, { errors: { given_id: ['No'] } }];
      // The server doesn't look for duplicates, so a birth that is sent twice makes two litters.
      litters.push({
        ...{ plan, day: this.read(body.born) },
        ...{ kits: String(body.kits_amount), notes: String(body.notes) },
      });
      return [200, { id: plan }];
    }
    const row = tasks.get(id);
    if (!row) return [404, {}];
    if (method === 'DELETE') tasks.delete(id);
    if (method === 'PUT') Object.assign(row, { name: body.name, notes: body.notes });
    if (action) row.closed = action === 'close' ? 1 : 0;
    return [200, { id, type: 'general', date: '', ...row }];
  }
}

/** What the user has entered last, without what was discarded. */
type Wishes = {
  name: Map<number, string>;
  closed: Map<number, 0 | 1>;
  deleted: Set<number>;
  /** Tasks whose refused deletion was followed by other work on them. */
  kept: Set<number>;
  /** Breedings of which no litter came. */
  missed: Set<number>;
  plans: Map<number, Partial<Plan>>;
  /** What the other device has entered, never in a member that this phone changes. */
  others: Map<number, Partial<Plan>>;
  /** By their notes, which are different for each litter. */
  litters: Map<string, Pick<Litter, 'plan' | 'day' | 'kits'>>;
};

/** The clock. No two things happen at once. */
let now = Date.now();

/** The kinds of work that came up in any of the random games. */
const played = new Set<OFFLINETYPE>();

async function play({ oneOf }: Dice, steps: string[]) {
  // Thousands of games would fill the memory with their calls.
  jest.clearAllMocks();
  const server = new Server();
  jest.mocked(platformFetch).mockImplementation(server.fetch);
  const wishes: Wishes = {
    ...{ name: new Map(), closed: new Map(), deleted: new Set(), kept: new Set(), missed: new Set() },
    ...{ plans: new Map(), others: new Map(), litters: new Map() },
  };
  const notes = new Map<number, string>();
  /** Faults that show right after a "Save". */
  const slips: string[] = [];
  /** The breedings as this phone has loaded them, however long ago. */
  const shown = new Map<number, Partial<BreedPlanBody>>();
  let farm = 1;
  let count = 0;
  let opened = 0;
  let running: Promise<unknown> = Promise.resolve();

  /** Ends the requests that hang, and waits until the queue has finished. */
  async function calm() {
    const usual = server.fault;
    server.fault = () => 'none';
    const isHanging = server.hanging.length > 0;
    server.hanging.splice(0).forEach((end) => end());
    await running;
    if (isHanging) await executeQueue();
    while (isLockHeld('queue run')) await nextTurn();
    server.fault = usual;
  }
  const arrive = async (at: number) => {
    // The queue may be asked to run while the server still shows the former farm.
    await executeQueue();
    server.farmOf.set(server.account, at);
    farm = at;
    await setActiveFarm({ id: at, name: `Farm ${at}` });
  };
  async function signIn(account: number, at: number) {
    server.account = account;
    Object.assign(GlobalSettings, { DateFormat: server.formatOf.get(account) });
    await storeSettings({ user: { id: account } as User });
    await arrive(at);
  }
  await AsyncStorage.clear();
  await signIn(1, 1);
  const barn = () => barnId(server.account, farm);
  const own = () => server.barns.get(barn()) as Barn;

  let isDead = false;
  /** Runs `piece`, while the app may be killed. What happens after that doesn't count: the storage is set back. */
  async function mayEnd(piece: () => Promise<unknown>) {
    while (isLockHeld('queue run')) await nextTurn();
    let device: object | null = null;
    const { __INTERNAL_MOCK_STORAGE__: storage } = AsyncStorage as unknown as {
      __INTERNAL_MOCK_STORAGE__: Record<string, string>;
    };
    server.onKill = () => {
      isDead = true;
      device = { ...storage };
    };
    const usual = server.fault;
    let hasMoved = false;
    server.fault = () => {
      if (isDead) return 'not heard';
      const fault = oneOf([...Array.from({ length: 9 }, usual), 'killed', 'farm moved'] as const);
      if (fault !== 'farm moved') return fault;
      if (!hasMoved) server.farmOf.set(server.account, 3 - farm);
      hasMoved = true;
      return 'none';
    };
    await piece();
    server.fault = usual;
    isDead = false;
    if (!device) return;
    steps.push('  killed');
    await AsyncStorage.clear();
    await AsyncStorage.multiSet(Object.entries(device));
  }

  /** Runs a save with a network. The server's first answer starts the queue. */
  async function online(save: () => Promise<void>) {
    const runs: Promise<void>[] = [];
    const wakes = AppEventBus.subscribe(EventSubscription.ServerAnswered, () => {
      if (!runs.length) runs.push(executeQueue());
    });
    if (server.hanging.length > 0) {
      await save();
      running = Promise.all([running, ...runs]);
    } else {
      await mayEnd(async () => {
        await save();
        await Promise.all(runs);
      });
    }
    wakes.remove();
  }

  /** Saves work in a form. Resolves with whether it is done or waits. */
  async function work<Type extends OFFLINETYPE>(
    type: Type,
    id: number,
    params: OfflineWork[Type],
    corrected?: string,
  ): Promise<boolean> {
    const task = { id, type: 'general', name: '', date: '', closed: 0 } as Task;
    const isOnline = oneOf([true, false]);
    played.add(type);
    steps.push(
      `${isOnline ? 'online' : 'offline'} ${type} ${id} ${JSON.stringify(params)} ${corrected ?? ''}`,
    );
    refreshChecks();
    const form = `${(opened += 1)}`;
    if (!isOnline) return (await addToQueue('', type, task, params, { corrected, form })).ok;
    let isKept = false;
    const isLeft = oneOf([false, false, true]);
    const others = await unsentJobs();
    const before = new Set(others.map(({ uuid }) => uuid));
    const older = nextOf(others.filter((job) => job.id === id));
    const isQuiet = !server.hanging.length && !others.length;
    await online(async () => {
      const { unanswered } = server;
      const answer = await sendWork('', type, task, params, { corrected, form, isLeft: () => isLeft });
      if (answer.isWaiting && isQuiet && !isLeft && unanswered === server.unanswered)
        slips.push(`${type} ${id} waits, although the server has answered`);
      const isOvertaken =
        older?.attempt === 3 && (await unsentJobs()).some(({ uuid }) => uuid === older.uuid);
      if (answer.status === 200 && isOvertaken) slips.push(`${type} ${id} has overtaken ${older.type}`);
      // An edit that waits outlives whatever is given up after it, unless its record is gone.
      const isGivenUp = !answer.ok && !answer.isWaiting && answer.status !== 404;
      const kept = new Set((await getQueueHistory())?.map(({ uuid }) => uuid));
      const isLost = (job: OfflineQueueJob) => isEdit(job) && !hasFailed(job) && !kept.has(job.uuid);
      if (isGivenUp && others.some(isLost)) slips.push(`${type} ${id} has taken an edit along`);
      isKept = answer.ok && !(isDead && answer.status === 202);
      steps.push(`  ${answer.status} ${isKept}`);
    });
    // If the app or the form was closed in between, the work is in the queue.
    return isKept || (await unsentJobs()).some((job) => job.type === type && !before.has(job.uuid));
  }

  const waitingOf = async (type: OFFLINETYPE) => (await unsentJobs()).filter((job) => job.type === type);

  /** A task whose work waits isn't offered again, unless it was refused. */
  async function isOffered(task: number) {
    const jobs = (await unsentJobs()).filter(({ id }) => id === task);
    return jobs.length === 0 || jobs.some(({ attempt }) => attempt < 3);
  }
  /** A task whose deletion was refused is there again. */
  const isShown = async (task: number) =>
    !wishes.deleted.has(task) ||
    (await waitingOf(OFFLINETYPE.TASKDELETE)).some(({ id, attempt }) => id === task && attempt < 3);
  function keep(task: number) {
    if (wishes.deleted.delete(task) && own().tasks.has(task)) wishes.kept.add(task);
  }

  async function birth(task: number, corrected?: OfflineQueueJob<'Litter Born'>) {
    const text = corrected?.params.notes ?? `litter ${(count += 1)}`;
    const [day, kits] = [oneOf([3, 4, 5]), String(oneOf([5, 6, 7, 8]))];
    const report = {
      ...{ breedplan: planOf(task), born: dayOf(day), given_id: oneOf(['free', 'free', 'taken']) },
      ...{ kits_amount: kits, dead_kits_amount: '0', notes: text, breed_chain_id: null },
    };
    if (!(await work(OFFLINETYPE.LITTERBORN, task, report, corrected?.uuid))) return;
    for (const [other, wish] of wishes.litters) if (wish.plan === planOf(task)) wishes.litters.delete(other);
    wishes.litters.set(text, { plan: planOf(task), day, kits });
    wishes.missed.delete(planOf(task));
    await work(OFFLINETYPE.TASKDONE, task, { id: task, isClosed: 0 });
  }

  /**
   * For breedings of odd tasks, this phone changes the day and the other device the buck; for even ones, the other way
   * round. This phone may also change the template.
   */
  async function breed(task: number, from: Partial<BreedPlanBody>, corrected?: string, shownWish = {}) {
    const value = oneOf([2, 3, 4, 5, 6, 7, 8, 9]);
    const [wish, change] = oneOf<[Partial<Plan>, Partial<BreedPlanBody>]>([
      [{ chain: value }, { breed_chain_id: value }],
      task % 2 ? [{ day: value }, { date: dayOf(value) }] : [{ buck: value }, { buck: value }],
    ]);
    const to = { ...from, ...change };
    // An entry that is the same as before is no edit.
    if (JSON.stringify(from) === JSON.stringify(to)) return;
    if (!(await work(OFFLINETYPE.SCHEDULEBREED, task, { id: planOf(task), edit: { from, to } }, corrected)))
      return;
    wishes.plans.set(planOf(task), { ...wishes.plans.get(planOf(task)), ...shownWish, ...wish });
  }
  /** What an edit that is opened again shows to be changed, even if newer ones were saved since. */
  const wishOf = ({ from, to }: OfflineWork['Schedule Breed']['edit']): Partial<Plan> => ({
    ...(from.buck !== to.buck && { buck: Number(to.buck) }),
    ...(!sameJson(from.date, to.date) && { day: Number((to.date as Day).iso.slice(-1)) }),
    ...(from.breed_chain_id !== to.breed_chain_id && { chain: Number(to.breed_chain_id) }),
  });
  const load = (plan: number): Partial<BreedPlanBody> => {
    const { buck, day, chain } = own().plans.get(plan) as Plan;
    return { doe: plan, buck, date: dayOf(day), breed_chain_id: chain, is_future_breeding: false };
  };

  const moves = {
    async edit() {
      const id = barn() + oneOf(general);
      if (!(await isShown(id))) return;
      const name = `name ${(count += 1)}`;
      const from = { name: own().tasks.get(id)?.name ?? '', notes: '' };
      if (!(await work(OFFLINETYPE.EDIT, id, { id, edit: { from, to: { ...from, name } } }))) return;
      wishes.name.set(id, name);
      keep(id);
    },
    async turnDone() {
      const id = barn() + oneOf(general);
      if (!(await isShown(id))) return;
      const isClosed = wishes.closed.get(id) ?? 0;
      if (!(await work(OFFLINETYPE.TASKDONE, id, { id, isClosed }))) return;
      wishes.closed.set(id, isClosed ? 0 : 1);
      keep(id);
    },
    /** The archive also shows tasks whose "Task Done" still waits. "Unarchive" itself is never queued. */
    async unarchive() {
      const id = barn() + oneOf(general);
      if (wishes.deleted.has(id) || !wishes.closed.get(id)) return;
      steps.push(`unarchive ${id}`);
      await online(async () => {
        const reopening = { type: OFFLINETYPE.TASKDONE, params: { id, isClosed: 1 } };
        const answer = await sendUnqueued(id, reopening, () => TaskService.unArchive(id)).catch(() => null);
        // Without an answer the task may be open or closed.
        if (isDead || !answer || !isProcessed(answer)) wishes.closed.delete(id);
        else if (!isRefused(answer)) wishes.closed.set(id, 0);
        steps.push(`  ${answer?.status}`);
      });
    },
    async remove() {
      const id = barn() + oneOf(general);
      if (!oneOf([true, false, false, false]) || !(await work(OFFLINETYPE.TASKDELETE, id, id))) return;
      // Nobody needs what was done on it before.
      [wishes.name, wishes.closed, wishes.kept].forEach((wish) => wish.delete(id));
      wishes.deleted.add(id);
    },
    async birth() {
      const task = barn() + oneOf(kindles);
      const isBorn = own().litters.some(({ plan }) => plan === planOf(task));
      if (!isBorn && (await isOffered(task))) await birth(task);
    },
    async miss() {
      const task = barn() + oneOf(kindles);
      const plan = planOf(task);
      const isBorn = () => own().litters.some((litter) => litter.plan === plan);
      if (isBorn() || !(await isOffered(task))) return;
      if (!(await work(OFFLINETYPE.SCHEDULEBREEDMISSED, task, plan)) || isBorn()) return;
      for (const [text, litter] of wishes.litters) if (litter.plan === plan) wishes.litters.delete(text);
      wishes.missed.add(plan);
    },
    async breed() {
      const task = barn() + oneOf(breedings);
      await breed(task, shown.get(planOf(task)) ?? load(planOf(task)));
    },
    async look() {
      const plan = planOf(barn() + oneOf(breedings));
      shown.set(plan, load(plan));
    },
    /** "Edit" in the Queue History: a birth may turn out to be that of the other doe. */
    async correct() {
      const job = oneOf([
        ...(await waitingOf(OFFLINETYPE.LITTERBORN)),
        ...(await waitingOf(OFFLINETYPE.SCHEDULEBREED)),
      ]);
      if (!job) return;
      // The queue may run while the form is open.
      if (oneOf([true, false])) await executeQueue();
      if (job.type === OFFLINETYPE.LITTERBORN) {
        const task = barn() + oneOf(kindles);
        const isFree = !own().litters.some(({ plan }) => plan === planOf(task));
        if (isFree || task === job.id) await birth(task, job as OfflineQueueJob<'Litter Born'>);
      } else {
        const { edit } = (job as OfflineQueueJob<'Schedule Breed'>).params;
        await breed(Number(job.id), edit.to, job.uuid, wishOf(edit));
      }
    },
    async discard() {
      const job = oneOf(await waitingOf(OFFLINETYPE.LITTERBORN)) as
        OfflineQueueJob<'Litter Born'> | undefined;
      if (!job) return;
      steps.push(`discard ${job.id} ${job.params.notes}`);
      await discardJob(job);
      wishes.litters.delete(job.params.notes);
    },
    async elsewhere() {
      const [task, breeding] = [barn() + oneOf(general), barn() + oneOf(breedings)];
      const text = `note ${(count += 1)}`;
      const value = oneOf([2, 3, 4, 5, 6, 7, 8, 9]);
      steps.push(`elsewhere ${task} ${text}, plan ${planOf(breeding)} ${value}`);
      const row = own().tasks.get(task);
      if (row) row.notes = text;
      notes.set(task, text);
      const other = breeding % 2 ? { buck: value } : { day: value };
      Object.assign(own().plans.get(planOf(breeding)) as Plan, other);
      wishes.others.set(planOf(breeding), other);
    },
    async settingsElsewhere() {
      const format = oneOf(formats);
      const at = oneOf(farms);
      steps.push(`elsewhere ${format}, farm ${at}`);
      server.formatOf.set(server.account, format);
      server.farmOf.set(server.account, at);
      // A save trusts checks of the last half minute.
      now += 30_000;
    },
    async run() {
      steps.push('run');
      await mayEnd(executeQueue);
    },
    async hang() {
      steps.push('a run hangs');
      const usual = server.fault;
      let left = oneOf([1, 2, 3, 4]);
      server.fault = () => ((left -= 1) === 0 ? 'hangs' : 'none');
      let isOver = false;
      running = executeQueue().finally(() => (isOver = true));
      while (!isOver && !server.hanging.length) await nextTurn();
      server.fault = usual;
    },
    async weather() {
      const fault = oneOf<Fault>([
        'none',
        'none',
        'not heard',
        'answer lost',
        'down',
        'refused',
        'crash',
        'late crash',
      ]);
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
      for (const { id, type, params } of left) {
        const task = Number(id);
        if (type === OFFLINETYPE.LITTERBORN)
          wishes.litters.delete((params as OfflineWork['Litter Born']).notes);
        if (type === OFFLINETYPE.EDIT) wishes.name.delete(task);
        if (type === OFFLINETYPE.TASKDONE) wishes.closed.delete(task);
        if (type === OFFLINETYPE.TASKDELETE)
          [wishes.name, wishes.closed, wishes.deleted].forEach((wish) => wish.delete(task));
        if (type === OFFLINETYPE.SCHEDULEBREEDMISSED) wishes.missed.delete(planOf(task));
        if (type === OFFLINETYPE.SCHEDULEBREED) wishes.plans.delete(planOf(task));
      }
      await clearStorage({ isForGood });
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

  // Corrections after a lost answer are the hardest case, so these moves come more often.
  const names = [...Object.keys(moves), 'birth', 'correct', 'correct'] as (keyof typeof moves)[];
  for (let step = 0; step < 60; step += 1) {
    const name = oneOf(names);
    if (!['edit', 'turnDone', 'breed', 'look'].includes(name)) await calm();
    await moves[name]();
  }
  await calm();

  // At the end each account signs in once more on each farm, without any faults.
  server.fault = () => 'none';
  const unsent: OfflineQueueJob[] = [];
  for (const account of accounts) {
    for (const at of farms) {
      await clearStorage();
      await signIn(account, at);
      for (let run = 0; run < 3; run += 1) await executeQueue();
      unsent.push(...(await unsentJobs()));
    }
  }
  return { server, wishes, notes, unsent, slips };
}

function faultsOf({ server, wishes, notes, unsent, slips: faults }: Awaited<ReturnType<typeof play>>) {
  const expect = (isMet: boolean, what: string) => void (isMet || faults.push(what));
  for (const { type, id, uuid } of unsent.filter((job) => !hasFailed(job)))
    expect(
      unsent.some((one) => hasFailed(one) && followersOf(one, unsent).some((job) => job.uuid === uuid)),
      `${type} ${id} is never sent`,
    );
  // The queue names what was refused, and what makes no sense without it.
  const isNamed = (task: number) => unsent.some(({ id }) => id === task);
  for (const { tasks, plans, litters } of server.barns.values()) {
    for (const [id, { name, closed, notes: text }] of tasks) {
      if (isNamed(id)) continue;
      expect(!wishes.deleted.has(id), `${id} is not deleted`);
      expect(name === (wishes.name.get(id) ?? name), `${id}: "${name}" in place of "${wishes.name.get(id)}"`);
      expect(closed === (wishes.closed.get(id) ?? closed), `${id}: closed ${closed}`);
      expect(text === (notes.get(id) ?? text), `${id}: "${text}" in place of "${notes.get(id)}"`);
      const isBorn = litters.some(({ plan }) => plan === planOf(id));
      expect(!kindles.includes(id % 100) || !closed || isBorn, `${id}: neither litter nor reminder`);
    }
    for (const [id, plan] of plans) {
      expect(
        !wishes.missed.has(id) || litters.every((litter) => litter.plan !== id),
        `${id}: born and missed`,
      );
      expect(Boolean(plan.missed) || !wishes.missed.has(id) || isNamed(taskOf(id)), `${id}: not missed`);
      const wish = { ...wishes.others.get(id), ...(isNamed(taskOf(id)) ? {} : wishes.plans.get(id)) };
      const now = JSON.stringify(plan);
      expect(
        now === JSON.stringify({ ...plan, ...wish }),
        `${id}: ${now} in place of ${JSON.stringify(wish)}`,
      );
    }
    const texts = litters.map(({ notes: text }) => text);
    expect(new Set(texts).size === texts.length, `A litter twice: ${texts.join()}`);
  }
  const isThere = (task: number) => [...server.barns.values()].some(({ tasks }) => tasks.has(task));
  for (const id of wishes.kept) expect(isThere(id), `${id} is deleted`);
  const litters = [...server.barns.values()].flatMap((barn) => barn.litters);
  for (const [text, { plan, day, kits }] of wishes.litters) {
    if (unsent.some(({ params }) => (params as { notes?: string }).notes === text)) continue;
    const litter = litters.find((one) => one.notes === text);
    const isRight = litter?.plan === plan && litter.day === day && litter.kits === kits;
    expect(isRight, `${text}: ${JSON.stringify(litter)} in place of ${plan}, ${day}, ${kits}`);
  }
  return faults;
}

test('in any order of events, work arrives once and in its place, or is named', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  SetGlobalSettings('', '', '', '', '', {}, [{ key: 'farm_management', status: 'active' }]);
  setFarmSwitcher(switchToOwnFarm);
  jest.spyOn(Date, 'now').mockImplementation(() => (now += 1));
  await playRandomGames(60, async (dice, steps) => faultsOf(await play(dice, steps)));

  // A new kind of work needs a move. These three have none so far. With a SEED one game runs, which doesn't use all.
  const withoutMove = ['Pregnancy Check', 'Litter Individual Weight', 'Litter Entire Weight'];
  if (!process.env.SEED)
    expect(Object.values(OFFLINETYPE).filter((type) => !played.has(type))).toEqual(withoutMove);
}, 60_000);
