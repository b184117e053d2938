import { lazy, type ComponentType } from 'react';

/** A screen whose code is loaded when it is first opened, so that the start doesn't grow with the app. */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  return lazy(async () => ({ default: await load() }));
}
