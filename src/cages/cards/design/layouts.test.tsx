/*
 * Checks which places each card layout draws, and in what order, without looking at styles. The
 * tests pass a slot function that prints only the place's number, and a table that prints one
 * word, so the texts on the screen spell out the layout.
 */
import { render, screen } from '@testing-library/react-native';

import { AppText } from '#/ui/core/AppText';
import type { DrawSlot } from './CardLayout';
import { BusinessCard } from './BusinessCard';
import { IndexCard } from './IndexCard';
import { LargeCard } from './LargeCard';

const cards = { BusinessCard, IndexCard, LargeCard };

test('the third place of a large card belongs to its head', () => {
  const heads: number[] = [];
  // A place counts as part of the head when slot gets a second argument. LyingCard passes one for
  // 1 and 2, and LargeCard adds it for 3; places 4 to 17 get undefined and aren't recorded.
  const slot: DrawSlot = (place, head) => {
    if (head) heads.push(place);
    return <AppText>{place}</AppText>;
  };
  const template = { type: 'breeder', orientation: 'horizontal', hole: '0' } as const;
  render(<LargeCard slot={slot} table={<AppText>table</AppText>} template={template} />);
  expect(heads).toEqual([1, 2, 3]);
});

/**
 * The numbers from 1 to last, leaving one out if asked: upTo(10, 3) gives 1, 2, 4 and so on to 10.
 */
const upTo = (last: number, without?: number) =>
  Array.from({ length: last }, (_, index) => index + 1).filter((slot) => slot !== without);

// Each row gives the places expected and whether the table follows them. Lying business and index
// cards go without place 3, while the large card shows it in its body.
test.each([
  ['BusinessCard', 'vertical', 'breeder', upTo(13), false],
  ['BusinessCard', 'vertical', 'litter', upTo(10), false],
  ['BusinessCard', 'horizontal', 'breeder', upTo(13, 3), false],
  ['BusinessCard', 'horizontal', 'litter', upTo(10, 3), false],
  ['IndexCard', 'vertical', 'breeder', upTo(15), false],
  ['IndexCard', 'vertical', 'litter', upTo(9), true],
  ['IndexCard', 'horizontal', 'breeder', upTo(15, 3), false],
  ['IndexCard', 'horizontal', 'litter', upTo(13, 3), false],
  ['LargeCard', 'horizontal', 'breeder', upTo(17), true],
  ['LargeCard', 'horizontal', 'litter', upTo(17), true],
] as const)('%s, %s, of a %s', (name, orientation, type, slots, hasTable) => {
  const Card = cards[name];
  render(
    <Card
      slot={(slot) => <AppText>{slot}</AppText>}
      table={<AppText>table</AppText>}
      template={{ type, orientation, hole: '0' }}
    />,
  );
  // Reads the children and not the rendered strings, so places stay numbers and can be compared
  // with those of upTo. The comparison is of whole lists, so a wrong order fails as well.
  const shown = screen.getAllByText(/./).map(({ props }) => props.children as unknown);
  expect(shown).toEqual(hasTable ? [...slots, 'table'] : slots);
});
