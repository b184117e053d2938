/*
 * Builds blank breeders, kits and tasks with a starting value for each member, so that callers
 * overwrite just what they know. Breeders and kits spread one common base and add their own
 * members to it. Ids come from the caller, and storing the result in the barn is left to the
 * caller too.
 */
import { randomUUID } from 'node:crypto';

import type { Animal, Breeder, Kit, Litter, Task } from './Barn';
import type { Day } from './days';

/**
 * The lists are created anew on each call, so two records never share one array of weighings or
 * images.
 */
const newAnimal = (id: number): Animal => ({
  id,
  name: '',
  prefix: '',
  breed: '',
  color: '',
  cage: '',
  sex: '',
  weighings: [],
  image: null,
  images: [],
  token: randomUUID().slice(0, 8),
  archived: 0,
  culled: 0,
  sold_at: null,
  sold_value: '',
  died: 0,
  died_at: null,
  death_reason: '',
  butchered: 0,
  butchered_at: null,
  butcher_weight: 0,
  butcher_value: '',
});

export const newBreeder = (id: number): Breeder => ({
  ...newAnimal(id),
  tattoo: '',
  category_id: 1,
  father_id: 0,
  mother_id: 0,
  date_of_birth: null,
  aquired: null,
  registration_number: '',
  champion_number: '',
  legs: '',
  genotype: [],
  v_w_du_genotype: [],
  notes: [],
});

export const newKit = (id: number, litterId: number): Kit => ({
  ...newAnimal(id),
  given_id: '',
  notes: '',
  litter_id: litterId,
  original_litter_id: litterId,
  breeder_id: 0,
});

export const newTask = (id: number, date: Day): Task => ({
  id,
  name: '',
  date,
  type: 'general',
  icon: '',
  recurring: 1,
  notes: '',
  subject_id: 0,
  plan_id: 0,
  chain_item_id: '',
  closed: 0,
  archived: 0,
  seen: false,
  read: false,
});

/** Kits are counted within their litter: the third of litter 12 is 1203, and the next number is free. */
export const kitNumber = (litter: Litter, number: number) =>
  `${litter.given_id}${String(number).padStart(2, '0')}`;
