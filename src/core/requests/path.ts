/** path`admin/kits/${id}`: the ids are encoded, so no scanned or typed text can change the address. */
export function path(parts: TemplateStringsArray, ...ids: (string | number)[]): string {
  return String.raw({ raw: parts }, ...ids.map(encoded));
}

function encoded(id: string | number): string {
  // These two mean another folder, encoded or not.
  if (id === '.' || id === '..') throw new Error(`"${id}" is no id.`);
  return encodeURIComponent(id);
}
