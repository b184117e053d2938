import type { Barn, Contact, LedgerEntry } from '../records/Barn';
import { addDays, type Day } from '../records/days';
import { isActive } from '../records/fates';
import type { World } from '../records/World';
import type { Dice } from './dice';

const people: [name: string, type: string, company: string, city: string, email: string][] = [
  ['Tobias Fenn', 'customer', 'Fenn Family Rabbits', 'Galena', 'neighbour@quillmere.test'],
  ['Ada Lindqvist', 'customer', '', 'Madison', 'ada.lindqvist@example.com'],
  ['Old Mill Feed & Seed', 'vendor', 'Old Mill Feed & Seed', 'Dubuque', 'orders@oldmill.example.com'],
  ['Dr. Ifeoma Okafor', 'vendor', 'Riverbend Veterinary', 'Dubuque', 'okafor@riverbend.example.com'],
  ['Casper Lund', 'lead', '', 'Platteville', 'casper.lund@example.com'],
  ['The Copper Pan', 'customer', 'The Copper Pan', 'Galena', 'kitchen@copperpan.example.com'],
  ['Priya Raman', 'lead', '', 'Iowa City', ''],
  ['Wire & Wood Hutches', 'vendor', 'Wire & Wood', 'Cuba City', 'hello@wirewood.example.com'],
];

function fillLedger(barn: Barn, world: World, contacts: Contact[], roll: Dice) {
  const patient = [...barn.breeders.values()].find((breeder) => isActive(breeder) && breeder.sex === 'doe');
  const add = (entry: Partial<LedgerEntry> & { name: string; date: Day; amount: number }) => {
    const id = world.nextId();
    const empty = { category_id: 3, associated_id: 0, debit: 0 as const, description: '', contact_id: 0 };
    barn.ledger.set(id, { ...empty, id, images: [], archived: 0, ...entry });
  };
  for (let month = 0; month < 6; month += 1) {
    const date = (days: number) => addDays(world.today(), -month * 30 - days);
    add({
      name: 'Pellets, 20 bags',
      date: date(4),
      amount: roll.between(310, 360),
      contact_id: contacts[2]?.id,
    });
    add({ name: 'Hay', date: date(11), amount: roll.between(60, 95), contact_id: contacts[2]?.id });
    if (month % 2) {
      const visit = { category_id: 2, associated_id: patient?.id, contact_id: contacts[3]?.id };
      add({ name: 'Vet visit', date: date(17), amount: roll.between(70, 140), ...visit });
    } else
      add({ name: 'Nest boxes', date: date(20), amount: 84.5, category_id: 4, contact_id: contacts[7]?.id });
    add({ name: 'Dressed rabbit', date: date(9), amount: roll.between(180, 420), debit: 1, category_id: 6 });
  }
  for (const breeder of barn.breeders.values()) {
    if (!breeder.sold_at) continue;
    const sale = {
      debit: 1 as const,
      category_id: 2,
      associated_id: breeder.id,
      contact_id: contacts[0]?.id,
    };
    add({ name: `Sale of ${breeder.name}`, date: breeder.sold_at, amount: 65, ...sale });
  }
}

function fillHealth(barn: Barn, world: World) {
  const [first, second, third] = [...barn.breeders.values()].filter(isActive);
  const today = world.today();
  const cases = [
    {
      name: 'Ear mites',
      symptom: 'Scratching, brown crust in the left ear',
      breeder: first,
      days: 12,
      cured: false,
    },
    {
      name: 'Sore hocks',
      symptom: 'Bare patches under both hind feet',
      breeder: second,
      days: 40,
      cured: true,
    },
    { name: 'Snuffles', symptom: 'Sneezing, wet nose', breeder: third, days: 3, cured: false },
  ];
  for (const { name, symptom, breeder, days, cured } of cases) {
    const start = addDays(today, -days);
    const [id, status] = [world.nextId(), cured ? 'cured' : 'active'];
    const animal = { breeder_id: breeder?.id ?? 0, kit_id: 0 };
    const cured_date = cured ? addDays(start, 21) : null;
    barn.ailments.set(id, { id, name, symptom, notes: '', start_date: start, cured_date, status, ...animal });
    const treatment = world.nextId();
    barn.treatments.set(treatment, {
      id: treatment,
      start_date: start,
      ailment_id: id,
      status,
      ...animal,
      details: {
        name: `${name} treatment`,
        medication: name === 'Ear mites' ? 'Ivermectin' : 'Penicillin G',
        method: 'Injection',
        type: 'Subcutaneous',
        dosage_value: '0.2',
        dosage_type: 'ml',
        weight_value: '5',
        weight_type: 'lbs',
        schedule_value: '10',
        schedule_type: 'days',
        withdrawal_value: '30',
        withdrawal_type: 'days',
        notes: '',
      },
    });
  }
}

/** Contacts, half a year of income and expenses, ailments with their treatments, cards and papers. */
export function fillOffice(barn: Barn, world: World, roll: Dice) {
  people.forEach(([name, type, company, city, email], index) => {
    const id = world.nextId();
    const place = {
      city,
      state: 'Iowa',
      country: 'United States',
      zip_code: '52001',
      address: `${12 + index} Mill Road`,
    };
    const dates = { created_at: addDays(world.today(), -index * 23 - 5) };
    barn.contacts.set(id, {
      id,
      name,
      email,
      type,
      company_name: company,
      phone: `563 555 01${10 + index}`,
      notes: '',
      archived: index === 6 ? 1 : 0,
      ...place,
      ...dates,
    });
  });
  fillLedger(barn, world, [...barn.contacts.values()], roll);
  fillHealth(barn, world);

  const card = { size: '3_5_index', orientation: 'vertical', hole: '1' };
  const fields = { 1: 'name', 2: 'tattoo', 3: 'breed', 4: 'color', 5: 'date_of_birth', table: 'no' };
  const litterFields = {
    1: 'given_id',
    2: 'born',
    3: 'father_id',
    4: 'mother_id',
    table: 'yes',
    litter_table_1: 'given_id',
  };
  for (const template of [
    { name: 'Hutch card', type: 'breeder', ...card, fields },
    { name: 'Litter card', type: 'litter', ...card, fields: litterFields },
    {
      name: 'Show card',
      type: 'breeder',
      size: '2_3_business',
      orientation: 'horizontal',
      hole: '0',
      fields,
    },
  ]) {
    const id = world.nextId();
    barn.templates.set(id, { id, ...template });
  }

  const [owner] = [...barn.breeders.values()].filter(isActive);
  const papers = {
    title: 'Registration papers',
    description: 'Copy for the show secretary',
    filetype: 'text/plain',
  };
  const id = world.nextId();
  barn.attachments.set(id, {
    id,
    associated_id: owner?.id ?? 0,
    ...papers,
    filename: 'registration.txt',
    created_at: addDays(world.today(), -60),
    content: Buffer.from(`Registration of ${owner?.name}, ID ${owner?.tattoo}\n`),
  });
}
