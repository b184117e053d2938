import fs from 'node:fs';
import path from 'node:path';

import { openSite } from '../../scripts/site';
import type { Device } from './Device';
import { Phone } from './phone/Phone';
import { phoneFetch } from './phone/phoneFetch';
import { TreeVisitor } from './TreeVisitor';

const pictures = path.resolve(__dirname, '../pictures');

/** The component tree of a phone, of the system whose Jest preset runs the walk. */
export const thisDevice: Device = {
  isBrowser: false,
  // Only what hangs takes so long: the first walk also compiles the app, which a busy machine does in minutes.
  test: (name, steps) => (steps ? test(name, steps, 600_000) : test.skip(name, () => {})),

  async open(rabbitry, size) {
    const phone = new Phone(size === 'tablet');
    const site = await openSite('', rabbitry);
    Object.assign(globalThis, {
      phone,
      // React draws by itself, as it does on a phone.
      IS_REACT_ACT_ENVIRONMENT: false,
    });
    const visitor = new TreeVisitor(phone, () => startApp(site.address), rabbitry.demoAccount);
    listen(visitor);
    await visitor.open();
    return {
      visitor,
      async keepPicture(name) {
        const file = path.join(pictures, `${name.replace(/\W+/g, '-')}.${process.env.EXPO_OS}.txt`);
        fs.mkdirSync(pictures, { recursive: true });
        fs.writeFileSync(file, visitor.describe());
        return path.relative(process.cwd(), file);
      },
      async close() {
        await visitor.close();
        await site.close();
      },
    };
  },
};

/** Runs the app's code from its beginning, as `index.ts` does. */
async function startApp(server: string) {
  jest.resetModules();
  const { default: nativeMethods } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods');
  nativeMethods.measureInWindow.mockImplementation((tell: (...frame: number[]) => void) =>
    tell(0, 100, 390, 50),
  );
  const { default: Platform } = require('react-native/Libraries/Utilities/Platform');
  // Animations end at once.
  Platform.constants.isDisableAnimations = true;
  const { createElement } = require('react') as typeof import('react');
  const { create } = require('react-test-renderer') as typeof import('react-test-renderer');
  // eslint-disable-next-line house/floors -- the app runs here, where a browser has its built page
  const { lookAhead } = require('#/app/launch/lookAhead') as typeof import('#/app/launch/lookAhead');
  // eslint-disable-next-line house/floors -- the app runs here, where a browser has its built page
  const { App } = require('#/app/App') as typeof import('#/app/App');
  Object.defineProperty(globalThis, 'fetch', { configurable: true, value: phoneFetch(server) });
  void lookAhead();
  return create(createElement(App));
}

/** Keeps what the app says, also after the walk. */
function listen(visitor: TreeVisitor) {
  for (const level of ['log', 'info', 'warn', 'error'] as const) {
    console[level] = (...values: unknown[]) => {
      const text = values.map((value) => (value instanceof Error ? value.stack : String(value))).join(' ');
      visitor.console.push(`${level}: ${text.slice(0, 1000)}`);
      if (level === 'error') visitor.errors.push(text);
    };
  }
}
