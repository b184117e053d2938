/** Secrets, and whatever tells who and where a customer, a user or the breeder is. */
const secretMember =
  /password|token|code|signature|api_key|name$|mail|phone|address|city|state$|country|zip|website/i;
const secretKeys = /([?&](?:signature|api_key)=)[^&#]*/gi;

/** What a crash report may hold of a sent body: no secrets, and no uploaded file. */
export function redactBody(json: string): string {
  if (!json) return '';
  return JSON.stringify(
    JSON.parse(json, (name, value: unknown) => {
      if (secretMember.test(name)) return '***';
      return name === 'file' && typeof value === 'string' ? value.length : value;
    }),
  );
}

export function redactAddress(address: string): string {
  return address.replace(secretKeys, '$1***');
}

/** An error page may repeat what was sent: takes the secrets of the body out of it. */
export function redactPage(page: string, json: string): string {
  let clean = page;
  if (json) {
    JSON.parse(json, (name, value: unknown) => {
      if (secretMember.test(name) && typeof value === 'string' && value)
        clean = clean.replace(inPage(value), '***');
      return value;
    });
  }
  return clean;
}

/** Finds a text in a page, which may write any of its signs as an entity: "&" as "&amp;". */
const inPage = (text: string) =>
  new RegExp(
    text.replace(/[^\w\s]/g, (sign) => `(?:\\${sign}|&#?\\w+;)`),
    'g',
  );
