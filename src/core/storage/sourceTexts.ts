/** Shorter texts are made again sooner than they are looked up. */
const shortest = 50_000;

const texts = new WeakMap<object, string>();

/** Remembers the text from which a long value was read, for the device to keep it as it came. */
export function rememberText(value: unknown, text: string): void {
  if (text.length >= shortest && typeof value === 'object' && value !== null) texts.set(value, text);
}

/** The JSON text of a value. One that was remembered is handed out once, so that it doesn't fill the memory. */
export function textOf(value: unknown): string {
  if (typeof value !== 'object' || value === null) return JSON.stringify(value);
  const known = texts.get(value);
  texts.delete(value);
  return known ?? JSON.stringify(value);
}
