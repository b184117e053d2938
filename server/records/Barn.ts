import type { Day } from './days';
import type { Json } from './values';

type Flag = 0 | 1;
export type Sex = 'buck' | 'doe' | '';

/** A picture: `path` is an address of an outside host, or a path on this server. */
export type Picture = { name: string; path: string; oldImage: string; delete: boolean; temp: boolean };
/** `at` is 0 for a weight whose day nobody knows. */
export type Weighing = { ounces: number; at: number };
export type Note = { id: number; value: string; date: Day };

/** What breeders and kits have in common. */
export type Animal = {
  id: number;
  name: string;
  prefix: string;
  breed: string;
  color: string;
  cage: string;
  sex: Sex;
  weighings: Weighing[];
  image: Picture | null;
  images: Picture[];
  token: string;
  archived: Flag;
  culled: Flag;
  sold_at: Day | null;
  sold_value: string;
  died: Flag;
  died_at: Day | null;
  death_reason: string;
  butchered: Flag;
  butchered_at: Day | null;
  butcher_weight: number;
  butcher_value: string;
};

export type Breeder = Animal & {
  tattoo: string;
  category_id: number;
  father_id: number;
  mother_id: number;
  date_of_birth: Day | null;
  aquired: Day | null;
  registration_number: string;
  champion_number: string;
  legs: string;
  genotype: string[];
  v_w_du_genotype: string[];
  notes: Note[];
};

export type Litter = {
  id: number;
  given_id: string;
  prefix: string;
  breed: string;
  cage: string;
  bred: Day | null;
  born: Day | null;
  father_id: number;
  mother_id: number;
  archived: Flag;
  archived_at: Day | null;
  notes: Note[];
  plan_id: number;
};

export type Kit = Animal & {
  given_id: string;
  notes: string;
  litter_id: number;
  original_litter_id: number;
  /** The breeder that the kit was promoted to; 0 for none. */
  breeder_id: number;
};

export type Task = {
  id: number;
  name: string;
  date: Day;
  type: 'general' | 'breeder' | 'litter';
  icon: string;
  /** 1 once, 2 every week, 3 every second week, 4 every month. */
  recurring: number;
  notes: string;
  /** The breeder or litter that the task is about; 0 for a general one. */
  subject_id: number;
  plan_id: number;
  chain_item_id: string;
  closed: Flag;
  archived: Flag;
  seen: boolean;
  read: boolean;
};

export type Plan = {
  id: number;
  date: Day;
  buck_id: number;
  doe_id: number;
  breed_chain_id: number;
  is_future_breeding: Flag;
  missed: Flag;
  birthed: Flag;
};

export type Category = { id: number; name: string; description: string };

export type Attachment = {
  id: number;
  associated_id: number;
  title: string;
  description: string;
  filename: string;
  filetype: string;
  created_at: Day;
  content: Buffer;
};

export type Contact = {
  id: number;
  name: string;
  email: string;
  type: string;
  company_name: string;
  phone: string;
  notes: string;
  address: string;
  city: string;
  state: string;
  country: string;
  zip_code: string;
  archived: Flag;
  created_at: Day;
};

export type LedgerCategory = { id: number; name: string; description: string; special: Flag };

export type LedgerEntry = {
  id: number;
  date: Day;
  name: string;
  category_id: number;
  associated_id: number;
  debit: Flag;
  amount: number;
  description: string;
  images: Picture[];
  contact_id: number;
  archived: Flag;
};

export type Ailment = {
  id: number;
  name: string;
  symptom: string;
  notes: string;
  start_date: Day;
  cured_date: Day | null;
  status: string;
  breeder_id: number;
  kit_id: number;
};

export type Treatment = {
  id: number;
  start_date: Day;
  ailment_id: number;
  breeder_id: number;
  kit_id: number;
  status: string;
  /** Name, medication, doses and units, as the form sends them. */
  details: Record<string, string>;
};

/** One place in the pedigree of a breeder or kit, and what was written there by hand. */
export type PedigreeEntry = {
  id: number;
  /** The breeder or kit whose pedigree it is. */
  subject_id: number;
  /** The way from the subject, "f" for father and "m" for mother: "fm" is the father's mother. */
  path: string;
  written: Json | null;
  notes: string;
};

export type CageCardTemplate = Json & { id: number };

/** Everything that belongs to one farm. Each kind of record is kept by id, in the order of creation. */
export type Barn = {
  breeders: Map<number, Breeder>;
  litters: Map<number, Litter>;
  kits: Map<number, Kit>;
  tasks: Map<number, Task>;
  plans: Map<number, Plan>;
  categories: Map<number, Category>;
  attachments: Map<number, Attachment>;
  contacts: Map<number, Contact>;
  ledger: Map<number, LedgerEntry>;
  ledgerCategories: Map<number, LedgerCategory>;
  ailments: Map<number, Ailment>;
  treatments: Map<number, Treatment>;
  templates: Map<number, CageCardTemplate>;
  pedigree: Map<number, PedigreeEntry>;
  /** The ids of the entries, by subject and path. */
  pedigreeIds: Map<string, number>;
  /** Cages are named on their kits; here they have their ids. */
  cageIds: Map<string, number>;
  deathReasons: string[];
};

export const emptyBarn = (): Barn => ({
  breeders: new Map(),
  litters: new Map(),
  kits: new Map(),
  tasks: new Map(),
  plans: new Map(),
  categories: new Map(),
  attachments: new Map(),
  contacts: new Map(),
  ledger: new Map(),
  ledgerCategories: new Map(),
  ailments: new Map(),
  treatments: new Map(),
  templates: new Map(),
  pedigree: new Map(),
  pedigreeIds: new Map(),
  cageIds: new Map(),
  deathReasons: [],
});
