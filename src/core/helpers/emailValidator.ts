const run = String.raw`[^\s<>()[\]\\.,;:@"]+`;
const name = String.raw`${run}(\.${run})*|".+"`;
const host = String.raw`\[\d{1,3}(\.\d{1,3}){3}\]|([A-Za-z\d-]+\.)+[A-Za-z]{2,}`;
const address = new RegExp(`^(${name})@(${host})$`);

/** Whether the whole text is an e-mail address. */
export function emailValidator(text: string): boolean {
  return address.test(text);
}
