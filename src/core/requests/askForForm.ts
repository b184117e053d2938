import type { Answer } from './Answer';
import { askIfOnline } from './askIfOnline';
import { withRequestOptions } from './send';

/** What a form proposes by itself. It can do without, and a message would interrupt whoever types. */
export const askForForm = <T>(ask: () => Promise<Answer<T>>): Promise<Answer<T>> =>
  askIfOnline(() => withRequestOptions({ isBackground: true }, ask));
