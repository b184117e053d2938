/*
 * Runs the exported script of one system on a simulated phone against a local server, and exits
 * with 1 if anything went wrong. It signs in with the demo account, opens each main tab once and
 * then taps around by a seeded choice. Errors from the steps, from timers and from unhandled
 * promises all end up in the phone's list of faults, which is printed last.
 */
import fs from 'node:fs';
import path from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';

import { getConfig } from 'expo/config';

import { openSite } from '../../scripts/site';
import { createRabbitry } from '../../server/handler';
import { linkedModules, type System } from './linkedModules';
import { Phone } from './Phone';
import { press, type, until } from './steps';
import { tapAround } from './tapAround';

// Starts the release script of a system as a phone does: node --import tsx e2e/phones/start.ts android

const root = path.resolve(__dirname, '../..');
/**
 * Has to be android or ios: it names two levels of the folder below and picks the packages that
 * count as linked.
 */
const system = process.argv[2] as System;
/**
 * Only an unset variable takes the default. TAPS=0 stays 0 and leaves just the login and the tabs.
 */
const taps = Number(process.env.TAPS ?? 300);
const seed = Number(process.env.SEED ?? 1);

async function start() {
  const folder = path.join(root, 'dist/phones', system, '_expo/static/js', system);
  // Takes the first entry, so the script should be alone in its folder. In an empty folder the
  // name is '', reading the folder itself fails below, and that becomes a fault.
  const [file = ''] = fs.readdirSync(folder);
  const rabbitry = createRabbitry({ log: () => {} });
  const site = await openSite(folder, rabbitry);
  const phone = new Phone({
    system,
    server: site.address,
    config: getConfig(root, { skipSDKVersionRequirement: true, isPublicConfig: true }).exp,
    isLinked: linkedModules(system),
  });
  // Set before the script starts, as errors from its timers and promises don't pass through the
  // try below and would otherwise end the process without a report.
  process.on('uncaughtException', (error) => phone.fail(String(error.stack)));
  process.on('unhandledRejection', (error) =>
    phone.fail(`Nobody took care of: ${String((error as Error)?.stack ?? error)}`),
  );

  // Stays empty if a step before the tapping fails, and the summary then tells of 0 taps.
  let trail: string[] = [];
  try {
    phone.start(fs.readFileSync(path.join(folder, file), 'utf8'));
    await press(phone, 'Login');
    await type(phone, 'Email Address', rabbitry.demoAccount.email);
    await type(phone, 'Password', rabbitry.demoAccount.password);
    await press(phone, 'Login');
    await until(() => phone.screen.text().includes('Dashboard'), 'the dashboard');
    for (const tab of ['Breeder', 'Litter', 'Tasks', 'More', 'Dashboard']) await press(phone, tab);
    trail = await tapAround(phone, taps, seed);
  } catch (error) {
    phone.fail(String(error));
  }
  // Gives work that is still under way half a second to fail before the faults are counted.
  await pause(500);
  for (const fault of phone.faults) console.error(`✖ ${fault.slice(0, 1500)}\n`);
  if (phone.faults.length > 0) console.error(`On the screen: ${phone.screen.text().slice(0, 500)}`);
  console.log(`${system}: ${trail.length} taps (SEED=${seed}), ${phone.faults.length} faults`);
  // Exits outright, since an open server or a repeating timer would keep the process alive.
  process.exit(phone.faults.length > 0 ? 1 : 0);
}

void start();
