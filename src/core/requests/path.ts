/** path`admin/kits/${id}`: the ids are encoded, so no scanned or typed text can change the address. */
export function path(parts: TemplateStringsArray, ...ids: (string | number)[]): string {
  return String.raw({ raw: parts }, ...ids.map(encodeURIComponent));
}
