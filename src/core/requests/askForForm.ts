import type { Answer } from './Answer';
import { askQuietly } from './askQuietly';
import { askSo } from './send';

/** What a form proposes by itself. It can do without, and a message would interrupt whoever types. */
export const askForForm = <T>(ask: () => Promise<Answer<T>>): Promise<Answer<T>> =>
  askQuietly(() => askSo({ isForLater: true }, ask));
