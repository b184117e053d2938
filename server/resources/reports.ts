/*
 * Computes the farm's reports afresh from the barn's records on each request, and changes none of
 * them. Most per-breeder tables come from perBreeder, which collects the litters in the asked
 * range, hands every matching breeder its own share and drops breeders whose measure gives null.
 * Profile and curve reports start from familiesOf too, for one breeder or one litter, and pass the
 * result to the statistics helpers. Mortality and inactivity lists read breeders, kits, tasks and
 * plans directly.
 */
import { briefBreeder } from '../answers/briefBreeder';
import { kindOf } from '../answers/briefTask';
import {
  average,
  butcherAge,
  everyPeriod,
  familiesOf,
  fatesOf,
  gestationOf,
  growthCurve,
  growthRate,
  isLost,
  litterCurve,
  summarise,
  survivalOf,
  type Family,
  type Range,
} from '../answers/statistics';
import type { AccountCall, Routes } from '../http/router';
import type { Breeder } from '../records/Barn';
import { addDays, daysBetween, readDay } from '../records/days';
import { isActive } from '../records/fates';
import { latest } from '../records/Format';
import { within } from '../records/pages';
import { number } from '../records/values';

/**
 * Built as a pair so that it can be spread into within as well as passed whole to familiesOf.
 */
const rangeOf = ({ query }: AccountCall): Range => [
  readDay(query.get('from'), 'YYYY-MM-DD'),
  readDay(query.get('to'), 'YYYY-MM-DD'),
];

/** One row for each breeder that the metric says something about. */
const perBreeder =
  <Row extends object>(
    sex: Breeder['sex'],
    measure: (families: Family[], breeder: Breeder, call: AccountCall) => Row | null,
  ) =>
  (call: AccountCall) => {
    const { barn, query } = call;
    // Zero stands for no category filter, so breeders of every category pass.
    const category = number(query.get('category_id'));
    // Gathered once per request and then shared out, rather than gathered again for every breeder.
    const families = familiesOf(barn, rangeOf(call));
    return [...barn.breeders.values()]
      .filter((breeder) => (!sex || breeder.sex === sex) && (!category || breeder.category_id === category))
      .flatMap((breeder) => {
        // A litter counts for both its father and its mother, so it can show up under two breeders
        // when sex is not restricted.
        const own = families.filter(({ litter }) =>
          [litter.father_id, litter.mother_id].includes(breeder.id),
        );
        const row = measure(own, breeder, call);
        // The empty list makes flatMap leave the breeder out. A measure that wants a row for
        // breeders without litters must therefore return an object, as the production report does.
        return row ? { id: breeder.id, tattoo: breeder.tattoo, name: breeder.name, ...row } : [];
      });
  };

const kitsIn = (families: Family[]) => families.flatMap(({ kits }) => kits);

/**
 * Matches either parent, so one missed plan adds one to the buck's count and one to the doe's.
 */
const missesOf = (breeder: Breeder, call: AccountCall) =>
  [...call.barn.plans.values()].filter(
    (plan) =>
      plan.missed && [plan.buck_id, plan.doe_id].includes(breeder.id) && within(plan.date, ...rangeOf(call)),
  ).length;

const misses = (sex: Breeder['sex']) =>
  perBreeder(sex, (_, breeder, call) => {
    const count = missesOf(breeder, call);
    return count ? { missed_plans_count: count } : null;
  });

/**
 * Adds up entries tied to the breeder that are neither debit nor archived: amounts of 12 and 8
 * beside an archived 5 give 20. No matching entry gives 0, which the doe-costs report takes as no
 * row.
 */
const costsOf = (breeder: Breeder, call: AccountCall) =>
  [...call.barn.ledger.values()]
    .filter((entry) => !entry.debit && !entry.archived && entry.associated_id === breeder.id)
    .filter((entry) => within(entry.date, ...rangeOf(call)))
    .reduce((sum, entry) => sum + entry.amount, 0);

/**
 * Uses the latest weighing of each kit. Kits never weighed are skipped instead of counted as zero:
 * 64 and 72 ounces plus one unweighed kit average 68, not about 45.
 */
const averageWeight = (families: Family[]) =>
  average(
    kitsIn(families).flatMap((kit) => latest(kit.weighings)?.ounces ?? []),
    2,
  );

/**
 * Stays in the stored unit; callers convert with format.weight only after summing. A sum of 0
 * makes them leave the row out.
 */
const meatOf = (families: Family[]) => kitsIn(families).reduce((sum, kit) => sum + kit.butcher_weight, 0);

/** What a breeder was part of, the latest first. */
function eventsOf({ id }: Breeder, { barn, format }: Pick<AccountCall, 'barn' | 'format'>) {
  // Only closed tasks set on the breeder itself count, so open tasks and those of other types
  // don't make it look active.
  const tasks = [...barn.tasks.values()]
    .filter((task) => task.type === 'breeder' && task.subject_id === id && task.closed)
    .map((task) => ({ day: task.date, subtype: kindOf(task) }));
  // Planned breedings still ahead are left out. Days are compared as text, here and in the sort,
  // which relies on a year-first form.
  const breedings = [...barn.plans.values()]
    .filter((plan) => [plan.buck_id, plan.doe_id].includes(id) && plan.date <= format.today)
    .map((plan) => ({ day: plan.date, subtype: 'breed' }));
  // The inactive-breeders report looks only at the first element, so this order must stay latest
  // first.
  return [...tasks, ...breedings].sort((a, b) => b.day.localeCompare(a.day));
}

/** Those with the heaviest sum, at most ten. */
const top = (measure: (families: Family[]) => number) => (call: AccountCall, sex: Breeder['sex']) =>
  perBreeder(sex, (own) => (measure(own) ? { total: call.format.weight(measure(own)) } : null))(call)
    .sort((a, b) => b.total - a.total)
    .slice(0, 10);

/**
 * The brackets are part of the query key. Without the key this is null, and the mortality reports
 * then skip the filter on the cause of death.
 */
const cause = ({ query }: AccountCall) => query.get('filters[]');

/**
 * Shared by the breeder and the litter profile. The age is taken from the first family alone; with
 * no family or no birth day, the age is formatted from null and ageDays is 0.
 */
function profileStatistics(call: AccountCall, families: Family[]) {
  const [first] = families;
  return {
    statistics: {
      ...summarise(call.barn, families, rangeOf(call), call.format),
      ageFormatted: call.format.age(first?.litter.born ?? null),
      ageDays: first?.litter.born ? daysBetween(first.litter.born, call.format.today) : 0,
    },
    kitsStatus: fatesOf(kitsIn(families)),
  };
}

/**
 * Passes an open range, so a litter is found by id whatever from and to say. The result stays a
 * list, empty if nothing matches, because profileStatistics takes families.
 */
const ownLitter = (call: AccountCall, id: number) =>
  familiesOf(call.barn, [null, null]).filter(({ litter }) => litter.id === id);

const askedId = ({ query }: AccountCall) => number(query.get('id'));

/**
 * Combines the breeder's own growth curve with curves, weights and meat for its litters in range.
 * Litter rows show the last butchering day, found by sorting the kits' days and taking the final
 * one, or null without any. The meat list leaves out litters with no meat and keeps the heaviest
 * three.
 */
function breederDetail(call: AccountCall) {
  const { barn, format } = call;
  const breeder = barn.breeders.get(askedId(call));
  if (!breeder) return undefined;
  // With no litters in range, active_litters still reports 1 because 0 falls through to the
  // alternative.
  const families = familiesOf(barn, rangeOf(call), breeder.id);
  const missed = missesOf(breeder, call);
  return {
    active_litters: families.length || 1,
    breeder_production: everyPeriod((period) => ({
      datasets: [{ data: growthCurve(breeder, breeder.date_of_birth, period, format) }],
    })),
    datasets: everyPeriod((period) => ({
      datasets: families.flatMap(({ litter, kits }) => {
        // Copied onto every point of the litter's curve, so a single point tells which litter it
        // belongs to. All kits of a litter share one dataset, and a litter without points adds
        // none.
        const litterData = { id: litter.id, given_id: litter.given_id };
        const data = kits.flatMap((kit) => growthCurve(kit, litter.born, period, format));
        return data.length ? { data: data.map((point) => ({ ...point, litterData })) } : [];
      }),
    })),
    weight: {
      id: breeder.id,
      name: breeder.name,
      totalCost: costsOf(breeder, call),
      misses: missed ? [{ id: breeder.id, name: breeder.name, misses_count: missed }] : [],
      litters: families.map((family) => ({
        id: family.litter.id,
        given_id: family.litter.given_id,
        kits_amount: family.kits.length,
        kits_died: family.kits.filter(isLost).length,
        growthRate: growthRate(family.kits),
        born: format.day(family.litter.born),
        butchered: family.kits.filter((kit) => kit.butchered).length,
        butchered_at: format.stamp(
          family.kits
            .flatMap((kit) => kit.butchered_at ?? [])
            .sort()
            .at(-1) ?? null,
        ),
        avgKitWeight: format.weight(averageWeight([family])),
      })),
    },
    meat: {
      weight_unit: format.unit,
      littersTopMeat: families
        .filter((family) => meatOf([family]))
        .map((family) => ({ given_id: family.litter.given_id, totalMeat: format.weight(meatOf([family])) }))
        .sort((a, b) => b.totalMeat - a.totalMeat)
        .slice(0, 3),
    },
  };
}

/**
 * Unlike the breeder detail, this gives every kit a dataset of its own, with the kit's id as the
 * title of its points.
 */
const kitCurves = ({ litter, kits }: Family, { format }: AccountCall) =>
  everyPeriod((period) => ({
    datasets: kits.map((kit) => ({
      data: growthCurve(kit, litter.born, period, format).map((point) => ({
        ...point,
        title: `Kit ${kit.id}`,
      })),
    })),
  }));

export const reportRoutes: Routes = {
  'GET admin/reports/statistics': (call) => {
    const range = rangeOf(call);
    return { statistics: summarise(call.barn, familiesOf(call.barn, range), range, call.format) };
  },
  'GET admin/reports/does': (call) => ({
    topMeatDoes: top(meatOf)(call, 'doe'),
    topWeightDoes: top(averageWeight)(call, 'doe'),
  }),
  'GET admin/reports/bucks': (call) => ({ bucks: top(meatOf)(call, 'buck') }),
  'GET admin/reports/production': (call) =>
    perBreeder('doe', (families) => ({
      litters: families.map((family) => ({
        id: family.litter.id,
        given_id: family.litter.given_id,
        production: everyPeriod((period) => litterCurve(family, period, call.format)),
      })),
    }))(call),

  'GET admin/reports/gestation-days': perBreeder('doe', (families) =>
    gestationOf(families) ? { gestation_days: gestationOf(families) } : null,
  ),
  'GET admin/reports/doe-misses': misses('doe'),
  'GET admin/reports/buck-misses': misses('buck'),
  'GET admin/reports/litter-size': perBreeder('doe', (families) =>
    families.length
      ? {
          litter_size: average(
            families.map(({ kits }) => kits.length),
            2,
          ),
        }
      : null,
  ),
  'GET admin/reports/doe-costs': perBreeder('doe', (_, breeder, call) =>
    costsOf(breeder, call) ? { doe_costs: costsOf(breeder, call) } : null,
  ),
  'GET admin/reports/survival-rates': perBreeder('doe', (families) =>
    families.length ? { survival_rate: survivalOf(kitsIn(families)) } : null,
  ),
  'GET admin/reports/live-and-dead-kits': perBreeder('doe', (families) => {
    // Kits not counted as lost are live: 8 kits with 2 lost give 6 and 2. Without kits there is no
    // row.
    const kits = kitsIn(families);
    const dead = kits.filter(isLost).length;
    return kits.length ? { live_kits: kits.length - dead, dead_kits: dead } : null;
  }),
  'GET admin/reports/average-kits-weight': perBreeder('doe', (families, _, { format }) => {
    // A zero average, as when no kit has been weighed, leaves the doe out. The same weight is
    // given as a number and as text.
    const weight = averageWeight(families);
    return weight ? { kit_weight: format.weight(weight), kit_weight_slug: format.weightText(weight) } : null;
  }),
  'GET admin/reports/litter-growth-rate': perBreeder('doe', (families) =>
    growthRate(kitsIn(families)) ? { growth_rate: growthRate(kitsIn(families)) } : null,
  ),
  'GET admin/reports/meat-produced': perBreeder('doe', (families, _, { format }) => {
    const meat = meatOf(families);
    return meat ? { meat_produced: format.weight(meat), meat_produced_slug: format.weightText(meat) } : null;
  }),
  'GET admin/reports/butcher-age': perBreeder('doe', (families) =>
    families.length ? { butcher_age: average(families.flatMap(butcherAge), 2) } : null,
  ),

  'GET admin/reports/breeder-mortality': (call) =>
    [...call.barn.breeders.values()]
      .filter((breeder) => breeder.died && within(breeder.died_at, ...rangeOf(call)))
      .filter((breeder) => !cause(call) || breeder.death_reason === cause(call))
      .map((breeder) => ({
        ...briefBreeder(breeder, call.format),
        age: call.format.age(breeder.date_of_birth),
        death_reason: breeder.death_reason,
        died_at: call.format.stamp(breeder.died_at),
      })),
  'GET admin/reports/kit-mortality': (call) => {
    const { barn, format } = call;
    // The default covers a kit whose litter isn't found: the missing parent id becomes 0, and
    // details stay undefined if no breeder has that id.
    const parent = (id = 0) => {
      const breeder = barn.breeders.get(id);
      return breeder && { id, name: breeder.name };
    };
    return [...barn.kits.values()]
      .filter((kit) => kit.died && within(kit.died_at, ...rangeOf(call)))
      .filter((kit) => !cause(call) || kit.death_reason === cause(call))
      .map((kit) => {
        // Parents are read from original_litter_id, so the details describe that litter.
        const litter = barn.litters.get(kit.original_litter_id);
        return {
          id: kit.id,
          given_id: kit.given_id,
          death_reason: kit.death_reason,
          updated_at: format.stamp(kit.died_at),
          mother_details: parent(litter?.mother_id),
          father_details: parent(litter?.father_id),
          ...(litter && { litter_details: { id: litter.id, given_id: litter.given_id } }),
        };
      });
  },
  'GET admin/reports/inactive-breeders': ({ barn, query, format }) => {
    // A missing or zero days_inactive means 7. If today is the 20th, since is the 13th, and a
    // breeder whose last event was on the 13th isn't listed, because the comparison below is
    // strict.
    const since = addDays(format.today, -(number(query.get('days_inactive')) || 7));
    const category = number(query.get('category_id[]'));
    // Active breeders with no event at all are listed too, with empty raw_events.
    return [...barn.breeders.values()]
      .filter((breeder) => isActive(breeder) && (!category || breeder.category_id === category))
      .map((breeder) => ({ breeder, events: eventsOf(breeder, { barn, format }) }))
      .filter(({ events }) => !events[0] || events[0].day < since)
      .map(({ breeder, events }) => ({
        ...briefBreeder(breeder, format),
        raw_events: events.map(({ day, subtype }) => ({ date: format.day(day), subtype })),
      }));
  },

  'GET admin/reports/profile-statistics': (call) =>
    profileStatistics(call, familiesOf(call.barn, rangeOf(call), askedId(call))),
  'GET admin/reports/litter-profile-statistics': (call) =>
    profileStatistics(call, ownLitter(call, askedId(call))),
  'GET admin/reports/profile': breederDetail,
  'GET admin/reports/litter-profile': (call) => {
    const [family] = ownLitter(call, askedId(call));
    if (!family) return undefined;
    // Only the died flag is tested, so a butchered kit without that flag is still among the
    // survivors.
    const survived = family.kits.filter((kit) => !kit.died).map(({ id, given_id }) => ({ id, given_id }));
    return { active_litters: 1, litters: [{ id: family.litter.id, survived_kits: survived }] };
  },
  'GET admin/reports/litter/:id/production': (call) => {
    const [family] = ownLitter(call, number(call.params.id));
    return family && { datasets: kitCurves(family, call) };
  },
  'GET admin/reports/:id/litter/production': (call) => {
    const families = familiesOf(call.barn, [null, null], number(call.params.id));
    // The curves come grouped by litter and then period, but the answer needs period first.
    // Litters 5 and 9 thus end up as keys 5 and 9 inside every period. The pair is typed as const
    // so that the id and the curves keep separate types.
    const curves = families.map((family) => [family.litter.id, kitCurves(family, call)] as const);
    return {
      datasets: everyPeriod((period) => Object.fromEntries(curves.map(([id, curve]) => [id, curve[period]]))),
    };
  },
};
