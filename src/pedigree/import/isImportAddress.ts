const parts = [
  'https://',
  // Written so that a long text which isn't an address is refused at once.
  '(localhost|([a-z\\d]+(-+[a-z\\d]+)*\\.)+[a-z]{2,})',
  '(/[a-z\\d%_.~+-]*)*',
  '(\\?[a-z\\d;&%_.~+=-]*)?',
  '(#[a-z\\d_-]*)?',
];
const address = new RegExp(`^${parts.join('')}$`, 'i');

/** Whether the server can read a pedigree from there: a safe page with a name, not a number or a port. */
export const isImportAddress = (text: string) => address.test(text);
