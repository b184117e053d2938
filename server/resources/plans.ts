/*
 * Turns requests about breeding plans into changes to the barn's plans and their tasks. New and
 * edited plans both go through readPlan, which checks the body and builds a Plan without touching
 * the barn, and then through store, which saves it and has its tasks scheduled. The missed,
 * birthed and open states decide which list a plan appears in, and answers about plans are shaped
 * by showPlan. Handlers that look up a plan by id give undefined when there is none.
 */
import { briefBreeder } from '../answers/briefBreeder';
import { previewChain } from '../answers/chain';
import { showPlan } from '../answers/plan';
import { refused, Reply } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import type { Plan } from '../records/Barn';
import { finds, pageOf, sorted } from '../records/pages';
import { dropOpenTasks, schedulePlan, tasksOf } from '../records/schedule';
import { flag, ids, number } from '../records/values';
import type { ChainKind } from '../records/World';
import { showTasks } from './taskList';

const planOf = ({ barn, params }: AccountCall) => barn.plans.get(number(params.id));
const show = (plan: Plan, { barn, account, format }: AccountCall) => showPlan(plan, barn, account, format);
const isOpen = (plan: Plan) => !plan.missed && !plan.birthed;

/**
 * Gives a refusal at the first failed check, in the order buck, doe, date. The doe comes as an
 * argument because create calls this once for each doe in one body. With old given, its id, missed
 * and birthed carry over, so an edit can't change them. A falsy breed_chain_id falls back to the
 * old plan's chain, then to the user's active one.
 */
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

/**
 * Serves creation, editing and undoing a miss alike: an existing id is overwritten in the map, and
 * the tasks are then scheduled from the new values.
 */
function store(plan: Plan, { barn, account, world }: AccountCall) {
  barn.plans.set(plan.id, plan);
  schedulePlan(plan, barn, account, world);
}

function create(call: AccountCall) {
  // A does array takes precedence; without one, the single doe is treated as a list of one.
  const does = Array.isArray(call.body.does) ? ids(call.body.does) : [number(call.body.doe)];
  const plans = does.map((doe) => readPlan(call, doe));
  // All or nothing: if the second of three does is refused, none of the three plans is stored. The
  // filter below only narrows the type.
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
    // With no type only open plans pass, since isOpen must equal true; with 'archived' it must
    // equal false, which leaves those missed or birthed.
    const wanted = (plan: Plan) => {
      if (type === 'missed') return plan.missed;
      if (type === 'birthed') return plan.birthed;
      return isOpen(plan) === (type !== 'archived');
    };
    // The search needs the name that show produces, so it runs after it, and paging comes last so
    // that pages hold matches only.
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
    // The tasks are looked up through the plan and removed along with it, so none is left pointing
    // at a deleted plan.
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
    // Marking the plan missed dropped its open tasks, so it has to be scheduled again here.
    store(plan, call);
    return { status: true };
  },

  'GET admin/users/nextLitterId': ({ barn, query, format }) => {
    const numbers = [...barn.litters.values()].map(({ given_id }) => number(given_id));
    const plan = barn.plans.get(number(query.get('plan_id')));
    const doe = plan && barn.breeders.get(plan.doe_id);
    // Given ids 3 and 7 lead to "8"; the 0 makes the first litter "1", and rounding down turns 7.5
    // into 8.
    return {
      nextLitterId: String(Math.floor(Math.max(0, ...numbers)) + 1),
      ...(doe && { doe: briefBreeder(doe, format) }),
    };
  },
};
