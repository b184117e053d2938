/** Careful readers for what requests bring: a member may be missing, null, a text or a number. */
export type Json = Record<string, unknown>;

export const isRecord = (value: unknown): value is Json =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const record = (value: unknown): Json => (isRecord(value) ? value : {});

export const text = (value: unknown): string =>
  typeof value === 'string' ? value : typeof value === 'number' ? String(value) : '';

export const number = (value: unknown): number => {
  const result = Number.parseFloat(text(value));
  return Number.isFinite(result) ? result : 0;
};

export const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

export const ids = (value: unknown): number[] =>
  list(value).map((entry) => number(isRecord(entry) ? entry.id : entry));

export const isAddress = (email: string) => /^\S+@\S+\.\S+$/.test(email);

/** Switches come as 1, "1", true or "true". */
export const flag = (value: unknown): 0 | 1 => (['1', 'true'].includes(String(value)) ? 1 : 0);
