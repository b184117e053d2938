/*
 * Shows and changes an account's settings, its user record and its task chains. Reading goes
 * through showSettings, which converts stored chains to the shape the client gets. Saving runs its
 * checks and the password change first, then copies the known members through the changes table,
 * and finally handles chains and rabbitry details. The chain routes at the end edit the same
 * account.chains list.
 */
import { refused, Reply } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import { newChain } from '../records/newAccount';
import { flag, isRecord, number, record, text } from '../records/values';
import { dayPattern } from '../records/Format';
import type { Account, Chain, ChainKind, User } from '../records/World';
import { unitSlug, weightUnit } from '../records/weights';

const topics = [
  'breeder_list',
  'litter_list',
  'litter_profile',
  'schedule',
  'schedule_calendar',
  'settings',
  'settings_schedule_breeder_task',
  'settings_schedule_litter_task',
  'account',
  'pedigree',
  'cage',
  'finance',
  'finance_ledger',
  'finance_contacts',
];

/**
 * The topic litter_list gives the key litter_list_help and the address root + help/litter-list.
 * The root must end in a slash, as nothing is put between.
 */
const help = (root: string) =>
  Object.fromEntries(topics.map((topic) => [`${topic}_help`, `${root}help/${topic.replaceAll('_', '-')}`]));

/**
 * Renames kind to type and turns item ids, stored as text, into numbers. The stored chain is left
 * as it is.
 */
const showChain = ({ kind, items, ...chain }: Chain) => ({
  ...chain,
  type: kind,
  items: items.map((item) => ({ ...item, id: Number(item.id) })),
});

/**
 * The user's members are spread before the derived ones, so the computed pedigree_logo replaces
 * the stored value. The short pattern only shortens the year: MM/DD/YYYY would become MM/DD/YY.
 */
function showUser({ account, format }: AccountCall) {
  const { user } = account;
  const pattern = dayPattern(user);
  return {
    id: account.id,
    email: account.email,
    ...user,
    roles: [{ id: 1, name: 'admin', display_name: 'Administrator' }],
    date_format_js: pattern,
    date_format_js_short: pattern.replace('YYYY', 'YY'),
    weight_slug: unitSlug(weightUnit(user.general_weight_units)),
    pedigree_logo: user.pedigree_logo && format.picture(user.pedigree_logo, 'media/breeders/default.jpg'),
  };
}

function showSettings(call: AccountCall) {
  const { account, root } = call;
  const chains = (kind: ChainKind) => account.chains.filter((chain) => chain.kind === kind).map(showChain);
  return {
    user: showUser(call),
    features: account.features,
    help_section: help(root),
    role: 'admin',
    chains: chains('breeder'),
    litter_chains: chains('litter'),
    treatment_chains: chains('treatment'),
    rabbitry: account.rabbitry,
  };
}

/** The members that a settings screen may change; everything else in the sent record is left alone. */
const changes: { [K in keyof User]?: (value: unknown, call: AccountCall) => User[K] } = {
  name: text,
  currency: text,
  // Anything other than INT, even an unknown value, is stored as US.
  date_format: (value) => (value === 'INT' ? 'INT' : 'US'),
  // An empty choice is kept as null instead of being turned into a unit.
  general_weight_units: (value) => (value ? weightUnit(value) : null),
  default_breed: text,
  default_prefix: text,
  usage_purpose: (value) => (Array.isArray(value) ? value.map(text) : null),
  is_onboarded: flag,
  is_show_show: Boolean,
  referral_methods: text,
  referral_method_details: text,
  digest_day: number,
  active_breed_chains_id: number,
  active_litter_chain_id: number,
  active_treatment_chain_id: number,
  pedigree_logo: (value, { format }) => format.readPicture(value),
  pedigree_number_generations: number,
  pedigree_rabbitry_information: text,
};

/**
 * The type parameter ties the member to its own reader, so the value read fits the field. Only
 * undefined means not sent; null or an empty text still goes through the reader and overwrites.
 */
function change<K extends keyof User>(call: AccountCall, member: K) {
  const read = changes[member];
  if (read && call.body[member] !== undefined) call.account.user[member] = read(call.body[member], call);
}

/** The sent map holds every chain with all its items: what is missing was deleted. */
function changeChains({ account, body, world }: AccountCall) {
  for (const [chainId, sent] of Object.entries(record(body.breedchains))) {
    // Object keys are text, so the id is converted before comparing. Ids that aren't among this
    // account's chains are skipped.
    const chain = account.chains.find(({ id }) => String(id) === chainId);
    if (!chain || !isRecord(sent)) continue;
    // Three maps that share item ids as keys. The names decide which items remain: an id present
    // only in days or icon is dropped.
    const [days, icons, names] = [record(sent.days), record(sent.icon), record(sent.name)];
    // Keys made of digits keep their id, others get a new one: with keys 12 and new1, the first
    // stays "12" and the second takes the next world id. Digit keys are normally listed in
    // ascending order, before the others.
    chain.items = Object.keys(names).map((id) => ({
      id: /^\d+$/.test(id) ? id : String(world.nextId()),
      name: text(names[id]),
      days: number(days[id]),
      icon: text(icons[id]),
    }));
  }
}

/**
 * Returns undefined on success and a refusal otherwise. The password is replaced only after all
 * three checks; five characters are refused, six are enough.
 */
function changePassword(account: Account, body: AccountCall['body']) {
  const [old, next] = [text(body.password), text(body.new_password)];
  if (old !== account.password) return refused({ password: 'The old password is not correct.' });
  if (next !== body.new_password_confirmation)
    return refused({ new_password: 'The passwords do not match.' });
  if (next.length < 6) return refused({ new_password: 'The password must be at least 6 characters.' });
  account.password = next;
  return undefined;
}

function save(call: AccountCall) {
  const { account, body, params, root } = call;
  // The id in the path must be that of the account making the call.
  if (params.id !== String(account.id)) return new Reply(403, { message: 'This action is unauthorized.' });
  if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
  // Runs before any other change, so a refused password leaves the remaining settings unsaved as
  // well.
  const refusal = body.new_password === undefined ? undefined : changePassword(account, body);
  if (refusal) return refusal;
  (Object.keys(changes) as (keyof User)[]).forEach((member) => change(call, member));
  if (body.breedchains) changeChains(call);
  // Sent members win and the others are kept, but nested values are replaced whole.
  if (isRecord(body.rabbitry_info)) account.rabbitry = { ...account.rabbitry, ...body.rabbitry_info };
  return {
    success: ['Your settings have been saved.'],
    features: account.features,
    help_section: help(root),
  };
}

/**
 * Any unknown or missing type becomes a breeder chain.
 */
const chainKind = (type: unknown): ChainKind =>
  type === 'litter' || type === 'treatment' ? type : 'breeder';

export const settingsRoutes: Routes = {
  'GET admin/users/settings/getDataCurrent': showSettings,
  'POST admin/users/:id/settings': save,
  'POST admin/users/:id/pedigree/settings': ({ account, body }) => {
    // Everything sent except timezone replaces the earlier pedigree settings as a whole; nothing
    // is merged.
    const { timezone: _, ...settings } = body;
    account.user.pedigree_settings = settings;
    return { success: true };
  },

  'POST admin/chains': ({ account, world, body }) => {
    if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
    const chain = newChain(world, chainKind(body.type), text(body.name));
    account.chains.push(chain);
    return { chain: showChain(chain) };
  },
  'PUT admin/chains/:id': ({ account, params, body }) => {
    const chain = account.chains.find(({ id }) => String(id) === params.id);
    if (!chain) return undefined;
    chain.name = text(body.name);
    if (isRecord(body.data)) chain.data = body.data;
    return { chain: showChain(chain) };
  },
  'DELETE admin/chains/:id': ({ account, params }) => {
    // Chains named Default survive, whichever id is asked for. The answer reports success even
    // when nothing was removed.
    account.chains = account.chains.filter(({ id, name }) => String(id) !== params.id || name === 'Default');
    return { success: true };
  },
};
