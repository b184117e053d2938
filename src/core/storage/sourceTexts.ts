/** Shorter texts aren't remembered, because making them again is fast. */
const shortest = 50_000;

const texts = new WeakMap<object, string>();

/** Remembers the JSON text from which a long value was read, so that storing the value needn't make it again. */
export function rememberText(value: unknown, text: string): void {
  if (text.length >= shortest && typeof value === 'object' && value !== null) texts.set(value, text);
}

/** The JSON text of a value. A remembered text is returned once and then dropped, to free its memory. */
export function textOf(value: unknown): string {
  if (typeof value !== 'object' || value === null) return JSON.stringify(value);
  const known = texts.get(value);
  texts.delete(value);
  return known ?? JSON.stringify(value);
}
