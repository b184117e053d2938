import { format } from 'node:util';

import { createRabbitry, type Rabbitry } from '../../server/handler';
import type { Size } from './Device';
import { keptRecords } from './keptRecords';
import { otherDevice } from './otherDevice';
import type { PageVisitor } from './PageVisitor';
import { thisDevice } from './thisDevice';
import type { Visitor } from './Visitor';

type Options = {
  size?: Size;
  /** Begin as a visitor who has signed in to the demo rabbitry. */
  isSignedIn?: boolean;
  /** Errors in the console that belong to the walk. */
  expectedErrors?: RegExp;
};

type Request = string | RegExp;

export type Walk<OfDevice = Visitor> = {
  visitor: OfDevice;
  rabbitry: Rabbitry;
  kept: ReturnType<typeof keptRecords>;
  /** Somebody who works in the same rabbitry. */
  other: ReturnType<typeof otherDevice>;
  /** The bodies of all requests so far that match, or end so, such as "POST admin/litters" or "/archive". */
  sent: (request: Request) => Rabbitry['requests'][number]['body'][];
  /** Waits until such a request was sent, and all of them have their answer. */
  answered: (request: Request) => Promise<void>;
  /** Waits until the app asks for nothing more, also not for later. */
  settled: () => Promise<void>;
};

type Steps<OfDevice> = (walk: Walk<OfDevice>) => Promise<void>;

/**
 * A walk through the app with a rabbitry of its own: in a browser's page, or on the component tree of a phone. One that
 * only a browser can take says why, and gets the page.
 */
export function walk(
  name: string,
  steps: Steps<PageVisitor>,
  options: Options & { browserOnly: string },
): void;
export function walk(name: string, steps: Steps<Visitor>, options?: Options): void;
export function walk(
  name: string,
  steps: Steps<never>,
  { browserOnly, ...options }: Options & { browserOnly?: string } = {},
) {
  if (browserOnly && !thisDevice.isBrowser) return thisDevice.test(`${name}. ${browserOnly}`);
  thisDevice.test(name, async () => {
    try {
      await take(name, steps, options);
    } catch (error) {
      // A machine that is shared may stop for seconds. A fault of the app stops the second try as well.
      if (!process.env.CI) throw error;
      say(error, '\nOnce more ...');
      await take(name, steps, options);
      // The end of the run repeats this line: see `scripts/steps.mjs`.
      say(`Took two tries: ${name} (${process.env.EXPO_OS ?? 'browser'})`);
    }
  });
}

/** Speaks past the console, which belongs to the app where it runs beside the walk. */
const say = (...parts: unknown[]) => process.stderr.write(`${format(...parts)}\n`);

async function take(
  name: string,
  steps: Steps<never>,
  { size = 'phone', isSignedIn, expectedErrors }: Options,
) {
  const rabbitry = createRabbitry({ log: () => {} });
  const { visitor, keepPicture, close } = await thisDevice.open(rabbitry, size);
  const other = otherDevice(rabbitry);
  const wanted = (request: Request) => rabbitry.requests.filter(isLike(request));
  try {
    if (isSignedIn) await visitor.signIn();
    await steps({
      visitor: visitor as never,
      rabbitry,
      kept: keptRecords(rabbitry),
      other,
      sent: (request) => wanted(request).map(({ body }) => body),
      async answered(request) {
        while (!wanted(request).length || wanted(request).some(({ status }) => !status))
          await visitor.pause(50);
        await visitor.pause(100);
      },
      async settled() {
        for (let known = -1; known !== rabbitry.requests.length;) {
          known = rabbitry.requests.length;
          await visitor.pause(1500);
        }
      },
    });
    const errors = visitor.errors.filter((text) => !expectedErrors?.test(text));
    if (errors.length > 0) throw new Error(`Errors in the console:\n${errors.join('\n')}`);
    if (process.env.PICTURES) await keepPicture(name);
  } catch (error) {
    const lines = visitor.console.slice(-20).join('\n');
    say(`${name}\nPicture: ${await keepPicture(name)}\nConsole:\n${lines}`);
    throw error;
  } finally {
    await other.close();
    await close();
  }
}

const isLike =
  (wanted: Request) =>
  ({ method, path }: Rabbitry['requests'][number]) => {
    const request = `${method} ${path}`;
    return typeof wanted === 'string' ? request.endsWith(wanted) : wanted.test(request);
  };
