/*
 * Each row is an input, which also names its test, and the text expected from it.
 */
import { plainText } from './plainText';

test.each([
  ['<p>Frozen bottles &amp; fans.</p>\n<p>Above 85&nbsp;&deg;F</p>', 'Frozen bottles & fans. Above 85 °F'],
  ['Don&#8217;t worry &#x2026; &unknown; &#99999999;', 'Don’t worry … &unknown; &#99999999;'],
  // A sign is read once.
  ['&amp;lt;b&amp;gt;', '&lt;b&gt;'],
])('%s', (html, text) => expect(plainText(html)).toBe(text));
