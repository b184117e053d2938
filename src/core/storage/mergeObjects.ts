/** The stored object with the given members: objects are merged member by member, anything else is replaced. */
export function mergeObjects(stored: unknown, given: object): object {
  if (!isObject(stored)) return given;
  const merged: Record<string, unknown> = { ...stored };
  for (const [name, value] of Object.entries(given)) {
    merged[name] = isObject(value) ? mergeObjects(merged[name], value) : value;
  }
  return merged;
}

function isObject(value: unknown): value is object {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
