/*
 * Pins down how messageText cuts a message into text and links, including the inputs where the
 * "##" signs are ambiguous or don't pair up on one line.
 */
import { messageText } from './messageText';

const breeders = { isInternal: true, label: 'your breeders', target: 'breeders' };

// "Internal" with a capital counts as an address, since the kind is compared exactly. With two
// pairs on a line the match runs to the last sign, so "b## c ##d" becomes one label and " e" is
// dropped.
test.each([
  ['one link', 'See ##internal||your breeders||breeders||more##', 'See ', [breeders]],
  [
    'two links, one of them an address',
    '##internal||your breeders||breeders##,##Internal||the blog||"https://a.test"##',
    '',
    [breeders, { isInternal: false, label: 'the blog', target: '"https://a.test"' }],
  ],
  ['text around the links', 'Hi ##internal||your breeders||breeders## there\nBye', 'Hi \nBye', [breeders]],
  ['a link without a target', '##internal||here##', '', [{ isInternal: true, label: 'here', target: '' }]],
  [
    'two pairs of signs on a line',
    'A ##internal||b## c ##d## e',
    'A ',
    [{ isInternal: true, label: 'b## c ##d', target: '' }],
  ],
  ['a single sign', 'Cage ## 4', 'Cage ## 4', []],
  ['signs on two lines', 'Cage ## 4\nand ## 5', 'Cage ## 4\nand ## 5', []],
])('A message with %s', (_, message, text, links) => expect(messageText(message)).toEqual({ text, links }));
