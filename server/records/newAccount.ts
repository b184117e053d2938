/*
 * Builds the starting state of an account and registers it in the world. newAccount draws ids from
 * the world's counter, takes its default chains from newChain and its farm's records from newBarn,
 * and adds the account to the list at the end. It opens no session; that is a separate call on the
 * world. The default lists here are shared templates, so accounts get copies of them.
 */
import { emptyBarn, type Barn } from './Barn';
import type { Account, Chain, ChainKind, World } from './World';

/** The categories that link a ledger entry to a breeder or a litter keep these ids on every farm. */
const ledgerCategories = ['Litter', 'Breeder', 'Feed', 'Equipment', 'Veterinary', 'Sales'];

/**
 * Needs no world, because its ids are fixed and start at 1 in every barn. They are unique only
 * within their kind and barn.
 */
export function newBarn(): Barn {
  const barn = emptyBarn();
  ['Breeding stock', 'Show', 'Pets'].forEach((name, index) =>
    barn.categories.set(index + 1, { id: index + 1, name, description: '' }),
  );
  // Ids follow the order of the list: 'Litter' gets 1 and 'Breeder' gets 2, and only these two are
  // special. A new name belongs at the end, since one put earlier would shift the ids after it.
  ledgerCategories.forEach((name, index) =>
    barn.ledgerCategories.set(index + 1, {
      id: index + 1,
      name,
      description: '',
      special: index < 2 ? 1 : 0,
    }),
  );
  // A new list on each call, so a reason added on one farm does not show up on another.
  barn.deathReasons = ['Unknown', 'Old age', 'Heat', 'Predator', 'GI stasis', 'Injury', 'Too small at birth'];
  return barn;
}

type Step = [name: string, days: number, icon: string];

// "original" marks the steps that every chain needs: they can be changed, but not deleted.
const breeding: Step[] = [
  ['Breed', 0, 'fa-venus-mars bg-blue original'],
  ['Pregnancy check', 14, 'fa-check bg-maroon'],
  ['Put in nest box', 28, 'fa-inbox bg-purple'],
  ['Kindle', 31, 'fa-birthday-cake bg-green original'],
];
/**
 * 'Weigh litter' occurs twice, so a step can't be told by its name; newChain gives each its own
 * id.
 */
const growing: Step[] = [
  ['Check and count the nest', 2, 'fa-eye bg-gray'],
  ['Weigh litter', 14, 'fa-balance-scale bg-yellow'],
  ['Remove nest box', 21, 'fa-inbox bg-purple'],
  ['Wean', 42, 'fa-paw bg-gray'],
  ['Weigh litter', 56, 'fa-balance-scale bg-yellow'],
  ['Butcher', 84, 'fa-cutlery bg-red'],
];
const treating: Step[] = [
  ['First dose', 0, 'fa-medkit bg-orange'],
  ['Second dose', 10, 'fa-medkit bg-orange'],
];

/**
 * Without steps the chain starts empty. Items draw their ids before the chain does: in a new world
 * where the account took 1001, the four breeding steps get "1002" to "1005" and their chain 1006.
 * Item ids are texts, chain ids numbers.
 */
export function newChain(world: World, kind: ChainKind, name: string, steps: Step[] = []): Chain {
  const items = steps.map(([step, days, icon]) => ({ id: String(world.nextId()), name: step, days, icon }));
  return { id: world.nextId(), kind, name, items };
}

const features = ['farm_management', 'new_reports', 'health', 'new_account', 'pedigree_image_import'];

/**
 * Copied into each account's settings, so that one user's change does not reach the others.
 */
const allToggles = {
  prefix: true,
  photo: true,
  birthdate: true,
  acquired_date: false,
  genotype: true,
  reg_number: true,
  legs: true,
  name: true,
  breed: true,
  champ_number: true,
  weight: true,
  color: true,
  ear_number: true,
};

/** Opens an account as registration does: one empty farm, default chains, and the questions still to answer. */
export function newAccount(world: World, person: { name: string; email: string; password: string }): Account {
  // Drawn first because the slug and the rabbitry's user_id both repeat it.
  const id = world.nextId();
  // The order matters: the active chain ids below are taken by position, breeder, litter, then
  // treatment.
  const chains = [
    newChain(world, 'breeder', 'Default', breeding),
    newChain(world, 'litter', 'Default', growing),
    newChain(world, 'treatment', 'Default', treating),
  ];
  const farm = {
    id: world.nextId(),
    name: 'My Rabbitry',
    location: '',
    notes: '',
    date_added: world.today(),
    barn: newBarn(),
  };
  // The first word is the first name and the rest the last name: "Green Hill Farm" gives "Green"
  // and "Hill Farm". A single word leaves the last name empty.
  const [firstName = '', ...lastNames] = person.name.split(' ');
  // In the slug each run of other characters becomes one hyphen, so "Green Hill" with id 1001
  // gives "r/green-hill-1001". The id keeps slugs of equal names apart.
  const account: Account = {
    id,
    email: person.email,
    password: person.password,
    user: {
      name: person.name,
      slug: `r/${person.name.toLowerCase().replace(/[^a-z0-9]+/g, '-')}-${id}`,
      currency: 'USD',
      date_format: 'US',
      general_weight_units: 'Pounds',
      default_breed: '',
      default_prefix: '',
      pedigree_settings: {
        generations: 4,
        border_type: 'v1',
        color_scheme: 'v1',
        layout: 'horizontal',
        toggles: { ...allToggles },
      },
      usage_purpose: null,
      is_onboarded: 0,
      is_show_show: false,
      referral_methods: null,
      referral_method_details: null,
      digest_day: -1,
      active_breed_chains_id: chains[0]?.id ?? 0,
      active_litter_chain_id: chains[1]?.id ?? 0,
      active_treatment_chain_id: chains[2]?.id ?? 0,
      pedigree_logo: null,
      pedigree_number_generations: 4,
      pedigree_rabbitry_information: '',
    },
    rabbitry: {
      id: world.nextId(),
      user_id: id,
      name: null,
      first_name: firstName,
      last_name: lastNames.join(' '),
      address: null,
      city: null,
      state: null,
      country: null,
      zip: null,
      phone: null,
      email: null,
      website: null,
      additional_information: null,
    },
    features: features.map((key) => ({ key, status: 'active' })),
    pendingFeatures: [],
    announcements: [],
    chains,
    farms: [farm],
    activeFarmId: farm.id,
    devices: new Set(),
    socials: [],
    referrals: [],
    referredBy: '',
    roles: new Map(),
    subUsers: new Map(),
  };
  // From here on accountOf can find the account. The address should be free beforehand, as a
  // lookup stops at the first match.
  world.accounts.push(account);
  return account;
}
