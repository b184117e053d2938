/*
 * Checks the colour and weight of footer buttons with a table that spells each look as a word, in
 * capitals when it is bold.
 */
import { type FooterButton, footerLooks, type FooterVariant } from './footerLooks';

const none = { title: 'x' };
const red = { title: 'x', isRedButton: true };
/**
 * Differs from a missing flag: as the first of two buttons, `none` turns red and only an explicit
 * false turns blue.
 */
const notRed = { title: 'x', isRedButton: false };
const names: Record<string, string> = { '#FF0000': 'red', '#15A4FA': 'blue', '#979797': 'grey' };

// Four buttons yield three words, because the looks stop after the third.
test.each<[FooterVariant, FooterButton[], string]>([
  ['plain', [none], 'blue'],
  ['plain', [red], 'red'],
  ['plain', [none, none], 'red BLUE'],
  ['plain', [notRed, red], 'blue RED'],
  ['plain', [red, none, notRed, none], 'grey BLUE RED'],
  ['question', [none, none], 'red BLUE'],
  ['question', [none, none, none], 'red BLUE BLUE'],
  ['question', [notRed, red, red], 'blue RED RED'],
])('%s %j', (variant, buttons, expected) => {
  const looks = footerLooks(buttons, variant).map(({ color, isBold }) => {
    const name = names[color] ?? color;
    return isBold ? name.toUpperCase() : name;
  });
  expect(looks.join(' ')).toBe(expected);
});
