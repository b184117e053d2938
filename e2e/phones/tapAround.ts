/*
 * Drives the phone with a repeatable stream of random choices. Each round lists what can be
 * pressed, picks a piece, types or touches, and counts the press under the piece's name. The
 * counts steer later rounds towards what was pressed least, and the trail of names shows what led
 * to a fault.
 */
import { setTimeout as pause } from 'node:timers/promises';

import type { Phone } from './Phone';
import { isField, nameOf } from './Screen';

const texts = ['12', 'Ivy', '', '3.5'];
/**
 * Pieces with these names are left out, as they would end the session or reload the app in the
 * middle of the run.
 */
const wayOut = /log ?out|delete (my )?(account|data)|^reload$/i;

/** Numbers that look random and are the same for the same seed. */
function dice(seed: number): (sides: number) => number {
  let state = seed;
  return (sides) => {
    // With seed 1 the first state is 1103527590, about 0.51 of 2 ** 31, so a roll of 3 sides gives
    // 1. Larger products pass the range of exact integers and are rounded, but in the same way on
    // each run.
    state = (state * 1103515245 + 12345) % 2 ** 31;
    return Math.floor((state / 2 ** 31) * sides);
  };
}

/** Presses whatever can be pressed, most of the time what was pressed least. Gives back what it pressed. */
export async function tapAround(phone: Phone, taps: number, seed: number): Promise<string[]> {
  const roll = dice(seed);
  const counts = new Map<string, number>();
  const trail: string[] = [];
  const countOf = (name: string) => counts.get(name) ?? 0;

  while (trail.length < taps) {
    const targets = phone.screen.targets().filter((piece) => !wayOut.test(nameOf(piece)));
    // Without targets this is Infinity, the choice is empty and piece is undefined. The round is
    // still counted as 'nothing to press', so the loop ends even on a blank screen.
    const least = Math.min(...targets.map((piece) => countOf(nameOf(piece))));
    const isOften = roll(3) === 0;
    // One round in three allows any target. Otherwise, with a least count of 2, only names pressed
    // 2 or 3 times are open to choice.
    const choice = targets.filter((piece) => isOften || countOf(nameOf(piece)) <= least + 1);
    const piece = choice[roll(choice.length)];
    const name = piece ? nameOf(piece) : 'nothing to press';
    const faults = phone.faults.length;
    if (piece && isField(piece.view)) phone.screen.type(piece, texts[roll(texts.length)] ?? '');
    else if (piece) phone.screen.touch(piece);
    counts.set(name, countOf(name) + 1);
    trail.push(name);
    // Each fifth round waits longer, so that slower screens can settle.
    await pause(trail.length % 5 === 0 ? 200 : 40);
    if (phone.faults.length > faults) console.error(`After: ${trail.slice(-6).join(' > ')}`);
  }
  return trail;
}
