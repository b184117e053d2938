import { briefBreeder } from '../answers/briefBreeder';
import { previewChain } from '../answers/chain';
import { showPlan } from '../answers/plan';
import { refused, Reply } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import type { Plan } from '../records/Barn';
import { finds, pageOf, sorted } from '../records/pages';
import { dropOpenTasks, schedulePlan, tasksOf } from '../records/schedule';
import { flag, ids, number, text } from '../records/values';
import type { ChainKind } from '../records/World';
import { showTasks } from './taskList';

const planOf = ({ barn, params }: AccountCall) => barn.plans.get(number(params.id));
const show = (plan: Plan, { barn, account, format }: AccountCall) => showPlan(plan, barn, account, format);
const isOpen = (plan: Plan) => !plan.missed && !plan.birthed;

function readPlan(call: AccountCall, doeId: number, old?: Plan): Plan | Reply {
  const { barn, body, format, world, account } = call;
  const date = format.readDay(body.date);
  const buck = barn.breeders.get(number(body.buck));
  const doe = barn.breeders.get(doeId);
  if (buck?.sex !== 'buck') return refused({ buck: 'The buck field is required.' });
  if (doe?.sex !== 'doe') return refused({ doe: 'The doe field is required.' });
  if (!date) return refused({ date: 'The date is not a valid date.' });
  return {
    id: old?.id ?? world.nextId(),
    date,
    buck_id: buck.id,
    doe_id: doe.id,
    breed_chain_id: number(body.breed_chain_id) || old?.breed_chain_id || account.user.active_breed_chains_id,
    is_future_breeding: flag(body.is_future_breeding),
    missed: old?.missed ?? 0,
    birthed: old?.birthed ?? 0,
  };
}

function store(plan: Plan, { barn, account, world }: AccountCall) {
  barn.plans.set(plan.id, plan);
  schedulePlan(plan, barn, account, world);
}

function create(call: AccountCall) {
  const does = Array.isArray(call.body.does) ? ids(call.body.does) : [number(call.body.doe)];
  const plans = does.map((doe) => readPlan(call, doe));
  const refusal = plans.find((plan) => plan instanceof Reply);
  if (refusal) return refusal;
  const made = plans.filter((plan): plan is Plan => !(plan instanceof Reply));
  made.forEach((plan) => store(plan, call));
  return { status: true, plans: made.map((plan) => show(plan, call)) };
}

const previews = (kind: ChainKind) => (call: AccountCall) => {
  const { account, query, format } = call;
  const start = format.readDay(query.get('date')) ?? format.today;
  return account.chains
    .filter((chain) => chain.kind === kind)
    .map((chain) => previewChain(chain, start, format));
};

export const planRoutes: Routes = {
  'GET admin/plans/breeders': ({ barn, format }) => {
    const alive = [...barn.breeders.values()].filter(
      ({ died, butchered, culled }) => !died && !butchered && !culled,
    );
    const brief = (sex: string) =>
      alive.filter((breeder) => breeder.sex === sex).map((breeder) => briefBreeder(breeder, format));
    return { bucks: brief('buck'), does: brief('doe') };
  },
  'GET admin/users/plans': (call) =>
    sorted([...call.barn.plans.values()].filter(isOpen), 'date|asc').map((plan) => show(plan, call)),
  'GET admin/events/breedPlanDummyEvents': previews('breeder'),
  'GET admin/events/litterPlanDummyEvents': previews('litter'),

  'GET admin/plans': (call) => {
    const type = call.query.get('type');
    const wanted = (plan: Plan) => {
      if (type === 'missed') return plan.missed;
      if (type === 'birthed') return plan.birthed;
      return isOpen(plan) === (type !== 'archived');
    };
    const rows = sorted([...call.barn.plans.values()].filter(wanted), 'date|desc')
      .map((plan) => show(plan, call))
      .filter((plan) => finds(call.query.get('searchQuery'), plan.name));
    return pageOf(rows, call.query);
  },
  'GET admin/plans/:id': (call) => {
    const plan = planOf(call);
    return plan && show(plan, call);
  },
  'GET admin/plans/:id/events': (call) => {
    const plan = planOf(call);
    return plan && showTasks(sorted(tasksOf(plan, call.barn), 'date|asc'), call);
  },
  'POST admin/events/makeBreedPlan': create,
  'PUT admin/plans/:id': (call) => {
    const old = planOf(call);
    if (!old) return undefined;
    const plan = readPlan(call, number(call.body.doe), old);
    if (plan instanceof Reply) return plan;
    store(plan, call);
    return { status: true, ...show(plan, call) };
  },
  'DELETE admin/plans/:id': ({ barn, params }) => {
    const plan = barn.plans.get(number(params.id));
    if (!plan) return undefined;
    tasksOf(plan, barn).forEach(({ id }) => barn.tasks.delete(id));
    barn.plans.delete(plan.id);
    return { status: true };
  },
  'POST admin/plans/:id/missed': (call) => {
    const plan = planOf(call);
    if (!plan) return undefined;
    if (plan.birthed) return { status: false, error: 'The litter of this breeding has already been born.' };
    plan.missed = 1;
    dropOpenTasks(plan, call.barn);
    return { status: true };
  },
  'POST admin/plans/:id/undo-missed': (call) => {
    const plan = planOf(call);
    if (!plan) return undefined;
    plan.missed = 0;
    store(plan, call);
    return { status: true };
  },

  'GET admin/users/nextLitterId': ({ barn, query, format }) => {
    const numbers = [...barn.litters.values()].map(({ given_id }) => number(given_id));
    const plan = barn.plans.get(number(query.get('plan_id')));
    const doe = plan && barn.breeders.get(plan.doe_id);
    return {
      nextLitterId: String(Math.floor(Math.max(0, ...numbers)) + 1),
      ...(doe && { doe: briefBreeder(doe, format) }),
    };
  },

  'POST admin/breeders/line-breeding': (call) => {
    const { barn, body } = call;
    const [buck, doe] = [ancestorsOf(call, number(body.buck_id)), ancestorsOf(call, number(body.doe_id))];
    if (!buck.size || !doe.size) return refused({ buck_id: 'Select a buck and a doe.' });
    const shared = [...buck].flatMap(([id, toBuck]) => {
      const toDoe = doe.get(id);
      // The ancestors of a common ancestor are common as well, and say nothing new.
      const known = toDoe && toBuck.child === toDoe.child && doe.has(toBuck.child);
      return toDoe && !known ? [{ id, toBuck: toBuck.path, toDoe: toDoe.path }] : [];
    });
    const total = shared.reduce(
      (sum, way) => sum + 100 * 0.5 ** (way.toBuck.length + way.toDoe.length + 1),
      0,
    );
    return {
      total: Math.round(total * 100) / 100,
      message: verdict(total),
      ancestors: shared.map(({ id, toBuck, toDoe }) => ({
        common_ancestor: barn.breeders.get(id)?.name ?? '',
        relationship_to_buck: relation(toBuck),
        relationship_to_doe: relation(toDoe),
      })),
    };
  },

  'POST admin/fetchGenotypes': ({ barn, body }) => {
    const [buck, doe] = [body.buck, body.doe].map((id) => barn.breeders.get(number(id)));
    if (!buck || !doe) return undefined;
    const rows = predict(buck.genotype, doe.genotype).map(
      ([genes, share]) => `<tr><td>${genes}</td><td>${share}%</td></tr>`,
    );
    return new Reply(200, rows.join('\n'), { 'content-type': 'text/html; charset=UTF-8' });
  },
};

const verdict = (total: number) => {
  if (!total) return 'No common ancestors were found. This is an outcross.';
  return total < 12.5 ? 'This pairing is line breeding.' : 'These rabbits are closely related.';
};

type Step = 'father' | 'mother';

/** Every known ancestor up to the great-grandparents, the animal itself included, with the way to it. */
function ancestorsOf({ barn }: AccountCall, id: number) {
  const found = new Map<number, { path: Step[]; child: number }>();
  const visit = (current: number, child: number, path: Step[]) => {
    const breeder = barn.breeders.get(current);
    if (!breeder || path.length > 3 || found.has(current)) return;
    found.set(current, { path, child });
    visit(breeder.father_id, current, [...path, 'father']);
    visit(breeder.mother_id, current, [...path, 'mother']);
  };
  visit(id, 0, []);
  return found;
}

function relation(path: Step[]): string {
  const last = path.at(-1);
  if (!last) return 'Itself';
  const parent = last === 'father' ? 'Father' : 'Mother';
  if (path.length === 1) return parent;
  const grand = `${'Great-'.repeat(path.length - 2)}grand${parent.toLowerCase()}`;
  return grand.charAt(0).toUpperCase() + grand.slice(1);
}

/** A dominant allele hides the other one, so that only the recessive pairs are named in full. */
function pair(one: string, other: string): string {
  const dominant = [one, other].find((allele) => /^[A-Z]/.test(allele));
  return dominant ? `${dominant}_` : [one, other].sort().reverse().join('');
}

/** Crosses the loci A to E one by one and gives the likeliest combinations of the kits. */
function predict(buck: string[], doe: string[]): [genes: string, share: number][] {
  let kits = new Map<string, number>([['', 1]]);
  for (let locus = 0; locus < 10; locus += 2) {
    const next = new Map<string, number>();
    for (const [genes, share] of kits) {
      for (const one of [buck[locus], buck[locus + 1]]) {
        for (const other of [doe[locus], doe[locus + 1]]) {
          const key = `${genes} ${pair(text(one) || '_', text(other) || '_')}`.trim();
          next.set(key, (next.get(key) ?? 0) + share / 4);
        }
      }
    }
    kits = next;
  }
  return [...kits]
    .sort(([, a], [, b]) => b - a)
    .slice(0, 12)
    .map(([genes, share]) => [genes, Math.round(share * 1000) / 10]);
}
