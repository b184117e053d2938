import { refused, Reply } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import { newBarn, newChain } from '../records/newAccount';
import { pageOf, finds, sorted } from '../records/pages';
import { flag, isRecord, list, number, record, text } from '../records/values';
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

const help = (root: string) =>
  Object.fromEntries(topics.map((topic) => [`${topic}_help`, `${root}help/${topic.replaceAll('_', '-')}`]));

const showChain = ({ kind, items, ...chain }: Chain) => ({
  ...chain,
  type: kind,
  items: items.map((item) => ({ ...item, id: Number(item.id) })),
});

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
  date_format: (value) => (value === 'INT' ? 'INT' : 'US'),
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

function change<K extends keyof User>(call: AccountCall, member: K) {
  const read = changes[member];
  if (read && call.body[member] !== undefined) call.account.user[member] = read(call.body[member], call);
}

/** The sent map holds every chain with all its items: what is missing was deleted. */
function changeChains({ account, body, world }: AccountCall) {
  for (const [chainId, sent] of Object.entries(record(body.breedchains))) {
    const chain = account.chains.find(({ id }) => String(id) === chainId);
    if (!chain || !isRecord(sent)) continue;
    const [days, icons, names] = [record(sent.days), record(sent.icon), record(sent.name)];
    chain.items = Object.keys(names).map((id) => ({
      id: /^\d+$/.test(id) ? id : String(world.nextId()),
      name: text(names[id]),
      days: number(days[id]),
      icon: text(icons[id]),
    }));
  }
}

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
  if (params.id !== String(account.id)) return new Reply(403, { message: 'This action is unauthorized.' });
  if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
  const refusal = body.new_password === undefined ? undefined : changePassword(account, body);
  if (refusal) return refusal;
  (Object.keys(changes) as (keyof User)[]).forEach((member) => change(call, member));
  if (body.breedchains) changeChains(call);
  if (isRecord(body.rabbitry_info)) account.rabbitry = { ...account.rabbitry, ...body.rabbitry_info };
  return {
    success: ['Your settings have been saved.'],
    features: account.features,
    help_section: help(root),
  };
}

const chainKind = (type: unknown): ChainKind =>
  type === 'litter' || type === 'treatment' ? type : 'breeder';

export const settingsRoutes: Routes = {
  'GET admin/users/settings/getDataCurrent': showSettings,
  'POST admin/users/:id/settings': save,
  'POST admin/users/:id/pedigree/settings': ({ account, body }) => {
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
    account.chains = account.chains.filter(({ id, name }) => String(id) !== params.id || name === 'Default');
    return { success: true };
  },

  'GET admin/farms': ({ account, query, format }) => {
    const rows = account.farms
      .filter((farm) => finds(query.get('searchQuery'), farm.name, farm.location))
      .map(({ barn, ...farm }) => ({
        ...farm,
        date_added: format.day(farm.date_added),
        breeders_count: barn.breeders.size,
      }));
    return { farms: pageOf(sorted(rows, query.get('order') ?? 'name|asc'), query) };
  },
  'GET admin/farms/list': ({ account, query }) => {
    const asked = account.farms.find(({ id }) => String(id) === query.get('active_farm_id'));
    if (!asked) return undefined;
    account.activeFarmId = asked.id;
    return { status: true, active_farm_id: asked.id };
  },
  'POST admin/farms': ({ account, world, body, format }) => {
    const [name, location, notes] = [text(body.name), text(body.location), text(body.notes)];
    if (!name.trim()) return refused({ name: 'The name field is required.' });
    const farm = { id: world.nextId(), name, location, notes, date_added: format.today, barn: newBarn() };
    account.farms.push(farm);
    return { status: true, id: farm.id };
  },
  'PUT admin/farms/:id': ({ account, params, body }) => {
    const farm = account.farms.find(({ id }) => String(id) === params.id);
    if (!farm) return undefined;
    if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
    Object.assign(farm, { name: text(body.name), location: text(body.location), notes: text(body.notes) });
    return { status: true };
  },
  'DELETE admin/farms/:id': ({ account, params }) => {
    if (account.farms.length < 2) return { status: false, message: 'The last farm cannot be deleted.' };
    account.farms = account.farms.filter(({ id }) => String(id) !== params.id);
    return { status: true };
  },

  'GET admin/users/sub-users': ({ account, query }) => {
    const rows = [...account.subUsers.values()]
      .map(({ activity: _, ...user }) => ({ ...user, name: `${user.first_name} ${user.last_name}`.trim() }))
      .filter((user) => finds(query.get('searchQuery'), user.name, user.email));
    return { users: pageOf(rows, query) };
  },
  'POST admin/users/sub-users/invite': (call) => saveSubUser(call, call.world.nextId()),
  'PUT admin/users/sub-users/invite/:id': (call) => saveSubUser(call, number(call.params.id)),
  'DELETE admin/users/sub-users/invite/:id': ({ account, params }) => ({
    status: account.subUsers.delete(number(params.id)),
  }),
  'GET admin/users/sub-users/:id/activity': ({ account, params, query }) => ({
    logs: pageOf(account.subUsers.get(number(params.id))?.activity ?? [], query),
  }),

  'GET admin/roles/owned': ({ account, query }) => {
    const roles = [...account.roles.values()];
    return { roles: flag(query.get('is_options')) ? roles : pageOf(roles, query) };
  },
  'POST admin/roles': (call) => saveRole(call, call.world.nextId()),
  'PUT admin/roles/:id': (call) => saveRole(call, number(call.params.id)),
  'DELETE admin/roles/:id': ({ account, params }) => ({ status: account.roles.delete(number(params.id)) }),
};

function saveSubUser({ account, body }: AccountCall, id: number) {
  const before = account.subUsers.get(id);
  const email = text(body.email);
  const taken = [...account.subUsers.values()].some((user) => user.email === email && user.id !== id);
  if (taken) return { status: false, message: 'This user has already been invited.' };
  account.subUsers.set(id, {
    id,
    email,
    first_name: text(body.first_name),
    last_name: text(body.last_name),
    phone: text(body.phone),
    role_id: number(body.role_id),
    is_invited: flag(body.send_invite) || flag(body.is_invited),
    user_id: before?.user_id ?? null,
    activity: before?.activity ?? [],
  });
  return { status: true };
}

function saveRole({ account, body }: AccountCall, id: number) {
  if (!text(body.display_name)) return refused({ display_name: 'The name field is required.' });
  const granted = isRecord(body.permissions)
    ? Object.entries(body.permissions).flatMap(([key, given]) => (given ? [key] : []))
    : list(body.permissions).map(text);
  const role = {
    id,
    display_name: text(body.display_name),
    description: text(body.description),
    permissions: granted,
  };
  account.roles.set(id, role);
  return { status: true, role };
}
