import type { KeyboardTypeOptions } from 'react-native';

/**
 * What a field takes of a typed text. Where a number belongs these are digits, and one point where it may have decimals:
 * keyboards offer more than that, and a browser takes anything.
 */
export function textFor(keyboard: KeyboardTypeOptions | undefined, text: string): string {
  if (keyboard === 'number-pad') return text.replace(/\D/g, '');
  if (keyboard !== 'numeric') return text;
  // Many keyboards have a comma for the point, at which the server would stop reading.
  const [whole = '', ...decimals] = text
    .replace(',', '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  return decimals.length > 0 ? `${whole}.${decimals.join('')}` : whole;
}
