/**
 * Holds the fixed stock from which the demo records are made: for each breed its grown weight,
 * names and coats. The fillers walk the list in order, so a breed's place decides its cage letter
 * and how its founders end. Coats are drawn by chance, and a coat brings its color, picture and
 * genotype together so that they match on the animal.
 */
type Coat = { color: string; picture: string; genotype: string };

export type Breed = {
  /**
   * Also the key by which the fillers find a breeder's breed again, so it must be unique in the
   * list.
   */
  name: string;
  /** Ounces of a grown rabbit. */
  weight: number;
  /**
   * Decides the category of the breeders, allows litters of up to 9 live kits instead of 6, and
   * lets kits be butchered.
   */
  forMeat: boolean;
  /**
   * The generations use up five names, 2 + 1 + 1 + 1, from the front; a shorter list would leave a
   * later generation without its buck.
   */
  bucks: string[];
  /**
   * Seven are used up, 2 + 2 + 2 + 1.
   */
  does: string[];
  /**
   * At least one coat, as the dice can't pick from an empty list.
   */
  coats: [Coat, ...Coat[]];
};

/**
 * The genotype is split at its spaces later on, so each symbol needs exactly one space between it
 * and the next.
 */
const coat = (color: string, picture: string, genotype: string): Coat => ({ color, picture, genotype });

/** Five lines of the rabbitry, each with its founders first and three generations after them. */
export const breeds: [Breed, ...Breed[]] = [
  {
    name: 'Rex',
    weight: 144,
    forMeat: true,
    bucks: ['Bramwell', 'Sorrel', 'Copper', 'Finch', 'Rowan'],
    does: ['Hazel', 'Clover', 'Juniper', 'Tansy', 'Maple', 'Wren', 'Acorn'],
    coats: [
      coat('Castor', 'castor', 'A _ B _ C _ D _ E _ en en'),
      coat('Black', 'black', 'a a B _ C _ D _ E _ en en'),
      coat('Blue', 'blue', 'a a B _ C _ d d E _ en en'),
      coat('Chocolate', 'chocolate', 'a a b b C _ D _ E _ en en'),
      coat('Broken Red', 'broken-red', 'A _ B _ C _ D _ e e En en'),
    ],
  },
  {
    name: 'Californian',
    weight: 152,
    forMeat: true,
    bucks: ['Duke', 'Flint', 'Boone', 'Everett', 'Jasper'],
    does: ['Pearl', 'Opal', 'Dixie', 'Mabel', 'Snowdrop', 'Lacey', 'Blossom'],
    coats: [
      coat('Standard', 'californian', 'a a B _ ch ch D _ E _ en en'),
      coat('White', 'white', 'A _ B _ c c D _ E _ en en'),
    ],
  },
  {
    name: 'Silver Fox',
    weight: 168,
    forMeat: true,
    bucks: ['Sterling', 'Ash', 'Graphite', 'Harvey', 'Slate'],
    does: ['Luna', 'Ember', 'Willow', 'Sable', 'Raven', 'Misty', 'Nova'],
    coats: [
      coat('Black', 'silver-fox', 'a a B _ C _ D _ E _ en en'),
      coat('Chocolate', 'chocolate', 'a a b b C _ D _ E _ en en'),
    ],
  },
  {
    name: 'Holland Lop',
    weight: 60,
    forMeat: false,
    bucks: ['Biscuit', 'Toffee', 'Waffles', 'Pippin', 'Barley'],
    does: ['Buttercup', 'Honey', 'Marigold', 'Peaches', 'Clementine', 'Daisy', 'Primrose'],
    coats: [
      coat('Fawn', 'fawn-lop', 'A _ B _ C _ d d e e en en'),
      coat('Tortoiseshell', 'tortoise-lop', 'a a B _ C _ D _ e e en en'),
      coat('Opal', 'opal-lop', 'A _ B _ C _ d d E _ en en'),
    ],
  },
  {
    name: 'Netherland Dwarf',
    weight: 36,
    forMeat: false,
    bucks: ['Acer', 'Thimble', 'Pebble', 'Button', 'Nutmeg'],
    does: ['Bluebell', 'Poppy', 'Fern', 'Ivy', 'Violet', 'Plum', 'Teasel'],
    coats: [
      coat('Chestnut', 'chestnut-dwarf', 'A _ B _ C _ D _ E _ en en'),
      coat('Black Otter', 'otter-dwarf', 'at _ B _ C _ D _ E _ en en'),
      coat('Blue', 'blaze-dwarf', 'a a B _ C _ d d E _ en en'),
    ],
  },
];
