import { GlobalSettings } from '#/core/settings/GlobalSettings';

/** The currencies that don't write "$". */
const symbols: Readonly<Record<string, string>> = {
  BRL: 'R$',
  CHF: 'CHF',
  CZK: 'K\u010d',
  DKK: 'kr',
  EUR: '\u20ac',
  GBP: '\u00a3',
  HUF: 'Ft',
  ILS: '\u20aa',
  JPY: '\u00a5',
  MYR: 'RM',
  NGN: 'NGN',
  NOK: 'kr',
  PHP: '\u20b1',
  PLN: 'z\u0142',
  SEK: 'kr',
  THB: '\u0e3f',
  TRY: '\u20ba',
  TWD: 'NT$',
  UGX: 'USh',
  ZAR: 'R',
};

/** The symbol of the user's currency. */
export function GetGlobalCurrency() {
  return symbols[GlobalSettings.Currency ?? ''] ?? '$';
}
