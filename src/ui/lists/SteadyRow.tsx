import { cloneElement, type ReactElement, useLayoutEffect, useRef } from 'react';

type Props = Record<string, unknown>;
export type RowElement = ReactElement<Props> | null;

const isCallback = (name: string, value: unknown): value is (...input: unknown[]) => unknown =>
  /^on[A-Z]/.test(name) && typeof value === 'function';

function showsTheSame(one: RowElement, other: RowElement): boolean {
  if (!one || !other) return one === other;
  if (one.type !== other.type || one.key !== other.key) return false;
  const names = Object.keys(one.props);
  return (
    names.length === Object.keys(other.props).length &&
    names.every((name) => {
      const [before, after] = [one.props[name], other.props[name]];
      return Object.is(before, after) || (isCallback(name, before) && isCallback(name, after));
    })
  );
}

/**
 * Draws a row again only when its props have changed, so that a list may write its rows inline. A new `on...`
 * callback doesn't count as a change, because the row always calls the latest one.
 */
export function SteadyRow({ row }: { row: RowElement }) {
  const latest = useRef(row);
  useLayoutEffect(() => {
    latest.current = row;
  });
  const shown = useRef<{ from: RowElement; drawn: RowElement }>(null);

  if (!shown.current || !showsTheSame(shown.current.from, row)) {
    const callbacks: Props = {};
    for (const [name, value] of Object.entries(row?.props ?? {})) {
      if (!isCallback(name, value)) continue;
      callbacks[name] = (...input: unknown[]) => {
        const newest = latest.current?.props[name];
        return isCallback(name, newest) ? newest(...input) : undefined;
      };
    }
    shown.current = { from: row, drawn: row && cloneElement(row, callbacks) };
  }
  return shown.current.drawn;
}
