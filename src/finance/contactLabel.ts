import type { Contact } from '#/api/finance/Contact';

/** A contact as pickers and forms name it: the company, or else the person, and the address. */
export function contactLabel({ company_name, name, email }: Contact): string {
  return `${company_name || name}${email ? ` (${email})` : ''}`;
}
