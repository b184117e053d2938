import type { Breeder } from '#/api/breeders/Breeder';

/** The ID that a new breeder is offered: one above the largest number with which another ID begins. */
export function nextTattoo(breeders: readonly Pick<Breeder, 'tattoo'>[]): string {
  const number = (tattoo: unknown) => Number(/^\s*\d+(\.\d+)?/.exec(String(tattoo ?? ''))?.[0] ?? 0);
  return String(breeders.reduce((largest, { tattoo }) => Math.max(largest, number(tattoo)), 0) + 1);
}
