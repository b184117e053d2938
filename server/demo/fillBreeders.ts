/*
 * Fills a demo barn with breeders. fillBreeders lays down the pedigrees line by line, addOddities
 * alters three of those animals by name, and fillUp adds children until the barn holds a given
 * number. Both fillers create animals through raise, which draws the looks and takes the weights
 * from growth. The chance comes from the dice passed in, so an added, removed or moved roll
 * changes what all later records get.
 */
import type { Barn, Breeder, Picture, Weighing } from '../records/Barn';
import { addDays, daysBetween, millisOf, type Day } from '../records/days';
import { newBreeder } from '../records/newRecords';
import type { World } from '../records/World';
import { breeds, type Breed } from './breeds';
import type { Dice } from './dice';

export const photo = (name: string): Picture => ({
  name,
  path: `media/breeders/${name}.jpg`,
  oldImage: '',
  delete: false,
  temp: false,
});

/** Weighings from eight weeks on, as a rabbit grows; the newest first, as the app adds them. */
export function growth(born: Day, until: Day, grown: number, { between }: Dice): Weighing[] {
  // Only ages already reached count, so a rabbit younger than 56 days has no weighings.
  const ages = [56, 84, 120, 180, 270, 400, 600, 850, 1200].filter((age) => age <= daysBetween(born, until));
  // The weight rises fast and levels off towards the grown one: for 144 ounces at 84 days, 144 *
  // (1 - e^-1.2) is about 100.6, then up to 2 ounces either way.
  const weighings = ages.map((age) => ({
    ounces: Math.round(grown * (1 - Math.exp(-age / 70)) + between(-2, 2)),
    at: millisOf(addDays(born, age)),
  }));
  return weighings.reverse();
}

/**
 * Changes the breeder in place. Endings that record no date ignore the day.
 */
type Ending = (breeder: Breeder, day: Day) => void;

const died =
  (reason: string): Ending =>
  (breeder, day) =>
    void Object.assign(breeder, { died: 1, died_at: day, death_reason: reason });
const sold: Ending = (breeder, day) => void Object.assign(breeder, { sold_at: day, sold_value: '65' });
const archived: Ending = (breeder) => void (breeder.archived = 1);
const culled: Ending = (breeder) => void (breeder.culled = 1);
const butchered: Ending = (breeder, day) =>
  void Object.assign(breeder, { butchered: 1, butchered_at: day, butcher_weight: 84, butcher_value: '28' });

/** What became of the founders of each line: two bucks, two does. */
const endings: Ending[][] = [
  [died('Old age'), sold, archived, butchered],
  [sold, butchered, died('Heat'), archived],
  [archived, died('Old age'), sold, butchered],
  [sold, archived, culled, died('GI stasis')],
  [died('Unknown'), sold, archived, culled],
];

const notes = [
  'Calm on the show table.',
  'Prefers hay from the lower rack.',
  'Excellent mother, fosters without fuss.',
  'Watch the left hind foot.',
  'Throws good type in every litter.',
];

type Generation = {
  /**
   * Age in days of the generation in the first line; each further line is 17 days older.
   */
  days: number;
  /** Father and mother of the bucks and of the does, by the place in the line of who came before. */
  bucks: number;
  does: number;
  /**
   * Missing for the founders, whose parent ids become 0. The numbers are places in the line: the
   * second generation takes 4 (buck), 5 and 6 (does), the third 7, 8 and 9. A pair may only name
   * places filled by an earlier generation.
   */
  buckParents?: [father: number, mother: number];
  doeParents?: [father: number, mother: number];
};

/**
 * The founders are 0 to 3, two bucks and two does. Bucks and does of the next generations come from different
 * pairs, as a careful breeder would have it.
 */
const generations: Generation[] = [
  { days: 1900, bucks: 2, does: 2 },
  { days: 1350, bucks: 1, does: 2, buckParents: [0, 2], doeParents: [1, 3] },
  { days: 800, bucks: 1, does: 2, buckParents: [4, 5], doeParents: [0, 6] },
  { days: 330, bucks: 1, does: 1, buckParents: [7, 8], doeParents: [7, 8] },
];

/** Five lines of twelve breeders: the youngest have parents, grandparents and great-grandparents. */
export function fillBreeders(barn: Barn, world: World, roll: Dice) {
  const today = world.today();
  breeds.forEach((breed, lineNumber) => {
    // Copies, because splice takes the names out; emptying the shared lists would leave fillUp
    // without first names.
    const [bucks, does] = [[...breed.bucks], [...breed.does]];
    const line: Breeder[] = [];
    generations.forEach((generation, depth) => {
      const born = addDays(today, -generation.days - lineNumber * 17);
      // Bucks come first, which is what lets the index alone tell the sex below.
      const names = [...bucks.splice(0, generation.bucks), ...does.splice(0, generation.does)];
      names.forEach((name, index) => {
        const sex = index < generation.bucks ? 'buck' : 'doe';
        const parents = sex === 'buck' ? generation.buckParents : generation.doeParents;
        // Read before the breeder is added, so an empty barn starts at 101.
        const number = 101 + barn.breeders.size;
        // Founders are born 9 days apart. Later generations share one birthday, so the youngest
        // buck and doe of a line, who have the same parents, fit into one litter.
        const breeder = raise(
          newBreeder(world.nextId()),
          breed,
          addDays(born, depth ? 0 : index * 9),
          today,
          roll,
        );
        Object.assign(breeder, {
          name,
          sex,
          tattoo: String(number),
          prefix: depth ? 'HO' : roll.pick(['Brindle', 'WFR', 'Tamarack', '']),
          cage: `${'ABCDE'[lineNumber]}${line.length + 1}`,
          category_id: breed.forMeat ? 1 : 2,
          father_id: parents ? (line[parents[0]]?.id ?? 0) : 0,
          mother_id: parents ? (line[parents[1]]?.id ?? 0) : 0,
          aquired: depth ? null : addDays(born, 90),
          notes: roll.chance(0.3)
            ? [
                {
                  id: world.nextId(),
                  value: notes[number % notes.length] ?? '',
                  date: addDays(today, -number % 90),
                },
              ]
            : [],
        });
        // Only founders have an ending. The second founder of the third line, for example, gets
        // the day 30 + 25 + 22 = 77 days ago.
        if (!depth)
          endings[lineNumber]?.[index]?.(breeder, addDays(today, -30 - 25 * index - lineNumber * 11));
        line.push(breeder);
        barn.breeders.set(breeder.id, breeder);
      });
    });
  });
}

/** Three that put cards and forms to the test: a long name, as many photos as fit, a weight without its day. */
export function addOddities(barn: Barn) {
  // Does nothing if no breeder has the name, so this has to run after fillBreeders.
  const change = (name: string, changes: (breeder: Breeder) => Partial<Breeder>) => {
    const breeder = [...barn.breeders.values()].find((candidate) => candidate.name === name);
    if (breeder) Object.assign(breeder, changes(breeder));
  };
  const photos = ['tortoise-lop', 'fawn-lop', 'opal-lop', 'broken-red', 'castor'].map(photo);
  change('Barley', () => ({ name: 'Sir Bartholomew Barleycorn of Hollow Oak' }));
  change('Clementine', () => ({ images: photos, image: photos[0] }));
  change('Teasel', ({ weighings: [first, ...others] }) => ({
    weighings: first ? [{ ...first, at: 0 }, ...others] : [],
  }));
}

/**
 * Fills in and returns the breeder it was given. The callers set name, sex, cage and parents
 * afterwards.
 */
function raise(breeder: Breeder, breed: Breed, born: Day, today: Day, roll: Dice): Breeder {
  const coat = roll.pick(breed.coats);
  const other = roll.pick(breed.coats);
  const images = roll.chance(0.75) ? [photo(coat.picture)] : [];
  if (images.length && roll.chance(0.2)) images.push(photo(other.picture));
  const shown = roll.chance(0.25);
  // When shown is false the spread adds nothing, and the breeder keeps the values that newBreeder
  // gave it.
  return Object.assign(breeder, {
    breed: breed.name,
    color: coat.color,
    date_of_birth: born,
    genotype: coat.genotype.split(' '),
    weighings: growth(born, today, breed.weight + roll.between(-8, 8), roll),
    image: images[0] ?? null,
    images,
    ...(shown && {
      registration_number: `${roll.between(100, 999)}${roll.pick(['C', 'D', 'F'])}`,
      legs: String(roll.between(1, 5)),
      champion_number: roll.chance(0.4) ? `GC${roll.between(1000, 9999)}` : '',
    }),
  });
}

const second = [
  'Moon',
  'Star',
  'Belle',
  'Dawn',
  'Frost',
  'Brook',
  'Field',
  'Rain',
  'Sky',
  'Vale',
  'Reed',
  'Storm',
];

/** Grows the rabbitry to any size, with children of the breeders that are there already. */
export function fillUp(barn: Barn, world: World, count: number, roll: Dice) {
  const today = world.today();
  const firsts = breeds.flatMap(({ bucks, does }) => [...bucks, ...does]);
  // Ids of possible parents by breed and sex. The breed objects themselves are the keys, so
  // lookups must use the entries of breeds and not copies.
  const known = new Map(breeds.map((breed) => [breed, { buck: [] as number[], doe: [] as number[] }]));
  for (const breeder of barn.breeders.values()) {
    // A breeder of an unknown breed is counted with the first one.
    const line = known.get(breeds.find(({ name }) => name === breeder.breed) ?? breeds[0]);
    if (breeder.sex) line?.[breeder.sex].push(breeder.id);
  }
  // The count is the size to reach, not the number to add; a barn that is already as large stays
  // as it is.
  for (let index = barn.breeders.size; index < count; index += 1) {
    const breed = breeds[index % breeds.length] ?? breeds[0];
    const line = known.get(breed);
    // Every third is a buck, which gives two does to each.
    const sex = index % 3 ? 'doe' : 'buck';
    // The 60 first names and 12 second ones make 720 pairs before a number is needed. Index 780 is
    // in round 1 with first name 0 and second name 13 % 12 = 1: 'Bramwell Star 2'.
    const round = Math.floor(index / (firsts.length * second.length));
    const name = `${firsts[index % firsts.length]} ${second[Math.floor(index / firsts.length) % second.length]}`;
    const breeder = raise(
      newBreeder(world.nextId()),
      breed,
      addDays(today, -roll.between(200, 1400)),
      today,
      roll,
    );
    // Parents come from the first 40 ids of the breed. For an empty list between(0, -1) gives 0,
    // ids[0] is undefined, and the parent id becomes 0.
    const parent = (ids: number[] = []) => ids[roll.between(0, Math.min(ids.length, 40) - 1)] ?? 0;
    Object.assign(breeder, {
      name: round ? `${name} ${round + 1}` : name,
      sex,
      prefix: 'HO',
      tattoo: String(1000 + index),
      cage: `F${index}`,
      category_id: breed.forMeat ? 1 : 2,
      father_id: parent(line?.buck),
      mother_id: parent(line?.doe),
    });
    if (roll.chance(0.06)) breeder.archived = 1;
    // Added only after its own parents were drawn, so a breeder can't become its own parent.
    line?.[sex].push(breeder.id);
    barn.breeders.set(breeder.id, breeder);
  }
}
