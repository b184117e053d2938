/*
 * Lets a test find pieces of the phone's screen by name and press them or type into them. Both
 * actions first wait for their target through the same polling loop, so callers needn't wait for a
 * screen to appear.
 */
import { setTimeout as pause } from 'node:timers/promises';

import type { Phone } from './Phone';
import { nameOf, type Piece } from './Screen';

/** Waits until something is there, or something has gone wrong. */
export async function until<T>(look: () => T, what: string): Promise<NonNullable<T>> {
  // Looks every 20 ms for up to 30 seconds.
  const end = Date.now() + 30_000;
  while (Date.now() < end) {
    const found = look();
    // Zero, false and an empty string count as not there yet, just like null.
    if (found) return found;
    await pause(20);
  }
  throw new Error(`There is no ${what}`);
}

/**
 * If several pieces share the name, the last one in the list is taken.
 */
const target = (phone: Phone, name: string): Promise<Piece> =>
  until(() => phone.screen.targets().findLast((piece) => nameOf(piece) === name), `"${name}"`);

export async function press(phone: Phone, name: string): Promise<void> {
  phone.screen.touch(await target(phone, name));
  // Gives the app time to react before the next step looks at the screen.
  await pause(300);
}

export async function type(phone: Phone, field: string, text: string): Promise<void> {
  phone.screen.type(await target(phone, field), text);
}
