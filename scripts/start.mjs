/*
 * Starts Expo's development server for browsers and prints where to open the app and how to sign
 * in. The order matters: the port is probed before the packages are installed, Expo is spawned
 * after that, and the closing text waits until the page and its script have been fetched once.
 * This process then lives as long as Expo does, passing signals on to it and ending with its exit
 * code.
 */
import { spawn } from 'node:child_process';
import net from 'node:net';
import os from 'node:os';
import { setTimeout as wait } from 'node:timers/promises';
import { expoSettings, installPackages, pageSettings, root } from './setUp.mjs';

const port = Number(process.env.PORT || 8081);
const address = `http://localhost:${port}`;

function isPortFree() {
  return new Promise((resolve) => {
    // Listening for a moment is the test: an error means that the port can't be had, and the probe
    // is closed again before Expo needs it.
    const probe = net.createServer().once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });
}

/** Asks for the page and its script once, so that the first visitor doesn't wait for them. */
async function prepareApp() {
  // Fetching fails while Expo is still starting, and a page without a script doesn't count either,
  // so both lead to another try after 300 ms.
  for (;;) {
    const page = await fetch(address).catch(() => null);
    const script = page && (await page.text()).match(/<script src="([^"]+)"/)?.[1];
    // The address of the script stands in HTML, where `&` is written as `&amp;`. Reading the whole
    // body waits until the bundle has been delivered.
    if (script) return (await fetch(new URL(script.replaceAll('&amp;', '&'), address))).arrayBuffer();
    await wait(300);
  }
}

function openBrowser() {
  if (!process.stdout.isTTY || process.env.CI || process.env.BROWSER === 'none') return;
  if (process.platform === 'linux' && !process.env.DISPLAY && !process.env.WAYLAND_DISPLAY) return;
  const command = { darwin: 'open', win32: 'explorer' }[process.platform] ?? 'xdg-open';
  spawn(command, [address], { stdio: 'ignore', detached: true })
    .on('error', () => {})
    .unref();
}

function networkAddresses() {
  const all = Object.values(os.networkInterfaces()).flat();
  return all
    .filter((one) => one.family === 'IPv4' && !one.internal)
    .map((one) => `http://${one.address}:${port}`);
}

if (!(await isPortFree())) {
  console.error(`Port ${port} is taken. Choose another: PORT=${port + 1} npm start`);
  process.exit(1);
}
installPackages();

const expo = spawn(
  process.execPath,
  ['node_modules/expo/bin/cli', 'start', '--port', String(port), ...process.argv.slice(2)],
  {
    cwd: root,
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, ...expoSettings, ...pageSettings },
  },
);
expo.stdout.pipe(process.stdout);
// The code is null when a signal ended Expo, which counts as a failure here.
expo.on('exit', (code) => process.exit(code ?? 1));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => expo.kill(signal));

await prepareApp();
const { tsImport } = await import('tsx/esm/api');
const { createRabbitry } = await tsImport('../server/handler.ts', import.meta.url);
/**
 * This rabbitry is created only to read the demo account from it, with its log silenced.
 */
const { email, password } = createRabbitry({ log: () => {} }).demoAccount;
const phones = process.argv.includes('--localhost') ? [] : networkAddresses();
console.log(`
  Quillmere is open at  ${address}
${phones.map((one) => `  on the same network   ${one}\n`).join('')}
  Sign in with          ${email}
  and the password      ${password}
`);
openBrowser();
