import { newAccount, newBarn } from '../records/newAccount';
import { newBreeder } from '../records/newRecords';
import { addDays } from '../records/days';
import { activeFarm, type World } from '../records/World';
import { dice } from './dice';
import { addOddities, fillBreeders, fillUp, growth, photo } from './fillBreeders';
import { fillLitters } from './fillLitters';
import { fillNests } from './fillNests';
import { fillOffice } from './fillOffice';
import { fillSchedule } from './fillSchedule';
import { fillTeam } from './fillTeam';

export const demoAccount = { email: 'demo@quillmere.test', password: 'rabbits' };
/** Somebody else: signs in with the same password, works in metric units, and offers a rabbit to the first. */
export const neighbour = { email: 'neighbour@quillmere.test', password: 'rabbits' };

/** What the treatment template of the demo account fills in. */
const wormer = {
  name: 'Spring worming',
  medication: 'Fenbendazole',
  method: 'Oral',
  type: 'Paste',
  dosage_value: '0.5',
  dosage_type: 'ml',
  weight_value: '',
  weight_type: 'lbs',
  schedule_value: '10',
  schedule_type: 'days',
  withdrawal_value: '14',
  withdrawal_type: 'days',
};

/** The accounts and records that the development server starts with. The same at every start, around today. */
export function fillWorld(world: World, breeders = 60) {
  const roll = dice(20);
  const today = world.today();

  const demo = newAccount(world, { name: 'Maren Ashby', ...demoAccount });
  const farm = activeFarm(demo);
  Object.assign(farm, {
    name: 'Hollow Oak Rabbitry',
    location: 'Galena, Illinois',
    notes: 'Main barn and the rabbit tractors behind it.',
    date_added: addDays(today, -1900),
  });
  Object.assign(demo.user, {
    general_weight_units: 'Pound/Ounces',
    default_breed: 'Rex',
    default_prefix: 'HO',
    usage_purpose: ['show', 'meat'],
    is_onboarded: 1,
    referral_methods: 'Show or Convention',
    referral_method_details: 'County rabbit show',
    digest_day: 1,
    pedigree_rabbitry_information: farm.name,
  });
  Object.assign(demo.rabbitry, {
    name: farm.name,
    address: '48 Stagecoach Trail',
    city: 'Galena',
    state: 'Illinois',
    country: 'United States',
    zip: '61036',
    phone: '815 555 0142',
    email: demo.email,
    website: 'hollowoak.example.com',
    additional_information: 'Visitors by appointment.',
  });
  demo.referrals = [
    { name: 'Tobias Fenn', email: neighbour.email, status: 'Joined', updated: addDays(today, -80) },
  ];
  demo.chains.filter(({ kind }) => kind === 'treatment').forEach((chain) => (chain.data = wormer));
  fillBreeders(farm.barn, world, roll);
  addOddities(farm.barn);
  fillLitters(farm.barn, world, roll);
  fillSchedule(farm.barn, demo, world);
  fillOffice(farm.barn, world, roll);
  fillUp(farm.barn, world, breeders, roll);
  fillNests(demo, world, roll);

  const other = newAccount(world, { name: 'Tobias Fenn', ...neighbour });
  Object.assign(other.user, {
    date_format: 'INT',
    currency: 'EUR',
    general_weight_units: 'Kilograms',
    is_onboarded: 1,
  });
  Object.assign(other.user, { usage_purpose: ['pets'], default_breed: 'Holland Lop' });
  other.announcements = [
    {
      id: 1,
      title: 'Barn day',
      content: `<p>The spring <b>barn day</b> is on Saturday. <a href="https://example.com/barn-day">Who comes?</a></p>`,
    },
  ];
  other.pendingFeatures = [
    {
      id: 1,
      key: 'health',
      opt_in_message: '<p>Keep <b>ailments and treatments</b> beside each rabbit.</p>',
    },
  ];
  for (const [name, sex, color, picture] of [
    ['Pepper', 'doe', 'Opal', 'opal-lop'],
    ['Oscar', 'buck', 'Fawn', 'fawn-lop'],
    ['Greta', 'doe', 'Tortoiseshell', 'tortoise-lop'],
  ]) {
    const id = world.nextId();
    const born = addDays(today, -400 - (id % 50));
    const image = photo(picture ?? '');
    const looks = { breed: 'Holland Lop', color, image, images: [image], date_of_birth: born };
    const breeder = Object.assign(newBreeder(id), looks, {
      name,
      sex,
      tattoo: `TF${id % 100}`,
      cage: `H${id % 9}`,
    });
    breeder.weighings = growth(born, today, 58, roll);
    activeFarm(other).barn.breeders.set(id, breeder);
    if (name !== 'Pepper') continue;
    breeder.sold_at = addDays(today, -1);
    const offer = world.nextId();
    world.transfers.set(offer, { id: offer, email: demo.email, breeder });
  }

  const second = {
    id: world.nextId(),
    name: 'Meadow Barn',
    location: 'Elizabeth, Illinois',
    notes: 'Grow-outs only.',
  };
  demo.farms.push({ ...second, date_added: addDays(today, -200), barn: newBarn() });
  fillTeam(demo, world);
}
