/*
 * Describes accounts with their farms and keeps the server's shared state in memory. A session id
 * leads through World's sessions to an account, activeFarm picks the farm, and the farm holds the
 * barn with its records. Sessions refer to the same account objects as the accounts list, so a
 * change made through one is seen through the other. World also hands out ids and supplies the
 * current day.
 */
import { randomUUID } from 'node:crypto';

import type { Barn, Breeder, Kit, Picture } from './Barn';
import { dayOf, type Day } from './days';
import type { Json } from './values';

export type ChainKind = 'breeder' | 'litter' | 'treatment';
type ChainItem = { id: string; name: string; days: number; icon: string };
export type Chain = { id: number; kind: ChainKind; name: string; items: ChainItem[]; data?: Json };

export type Farm = { id: number; name: string; location: string; notes: string; date_added: Day; barn: Barn };

/** The members of the settings record that the account owns; the rest is worked out when it is sent. */
export type User = {
  name: string;
  slug: string;
  currency: string;
  date_format: string;
  general_weight_units: string | null;
  default_breed: string;
  default_prefix: string;
  pedigree_settings: Json | null;
  usage_purpose: string[] | null;
  is_onboarded: 0 | 1;
  is_show_show: boolean;
  referral_methods: string | null;
  referral_method_details: string | null;
  digest_day: number;
  active_breed_chains_id: number;
  active_litter_chain_id: number;
  active_treatment_chain_id: number;
  pedigree_logo: Picture | null;
  pedigree_number_generations: number;
  pedigree_rabbitry_information: string;
};

export type Role = { id: number; display_name: string; description: string; permissions: string[] };

export type SubUser = {
  id: number;
  email: string;
  first_name: string;
  last_name: string;
  phone: string;
  role_id: number;
  is_invited: 0 | 1;
  user_id: number | null;
  activity: { created_at: string; description: string; endpoint: string; response: string }[];
};

export type Account = {
  id: number;
  email: string;
  password: string;
  user: User;
  rabbitry: Json;
  features: { key: string; status: string }[];
  pendingFeatures: Json[];
  announcements: Json[];
  chains: Chain[];
  farms: Farm[];
  /**
   * May name a farm that is no longer in the list; activeFarm then falls back to the first one.
   */
  activeFarmId: number;
  devices: Set<string>;
  socials: { id: number; avatar: string; username: string; provider: string }[];
  referrals: { name: string; email: string; status: string; updated: Day }[];
  referredBy: string;
  roles: Map<number, Role>;
  subUsers: Map<number, SubUser>;
};

/** A breeder or kit that its seller has offered to the account with this e-mail address. */
export type Transfer =
  { id: number; email: string; breeder: Breeder } | { id: number; email: string; kit: Kit };

/**
 * Holds no file name; readBody adds one to its own type for files that come with a form.
 */
export type Upload = { type: string; content: Buffer };

/** All accounts of the server, and what passes between them. */
export class World {
  readonly accounts: Account[] = [];
  readonly sessions = new Map<string, Account>();
  readonly transfers = new Map<number, Transfer>();
  readonly uploads = new Map<string, Upload>();
  /**
   * The first id handed out is 1001, which leaves low numbers free for fixed ids such as those
   * newBarn gives its categories.
   */
  private lastId = 1000;

  /**
   * The clock can be replaced. today() asks it on every call, so the day moves on with it while
   * the server runs.
   */
  constructor(readonly now: () => Date = () => new Date()) {}

  nextId = () => ++this.lastId;
  today = () => dayOf(this.now());

  /**
   * Ignores case, and trims only the address asked for, so stored addresses must have no spaces
   * around them. If two accounts share an address, the first one added is found.
   */
  accountOf = (email: string) =>
    this.accounts.find((account) => account.email.toLowerCase() === email.trim().toLowerCase());

  /**
   * Adds a session without ending earlier ones, so an account can be signed in several times at
   * once.
   */
  openSession(account: Account): string {
    const session = randomUUID();
    this.sessions.set(session, account);
    return session;
  }
}

/**
 * Returns the farm itself, not a copy, so changes to its barn are kept. An account must have at
 * least one farm, or this throws.
 */
export function activeFarm(account: Account): Farm {
  const farm = account.farms.find(({ id }) => id === account.activeFarmId) ?? account.farms[0];
  if (!farm) throw new Error(`${account.email} has no farm`);
  return farm;
}
