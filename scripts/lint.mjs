import { close, step } from './steps.mjs';

// Lint and layout, side by side. Only changed files are looked at, which takes seconds. `--whole` looks at all: a
// change in one file may be a fault in another.
const cache = ['--cache', '--cache-strategy=content', '--cache-location=node_modules/.cache/eslint/'];
const isWhole = process.argv.includes('--whole');
const run = (name, script, args) => step(name, process.execPath, [script, ...args], { isQuiet: true });
await Promise.all([
  run('Lint', 'node_modules/eslint/bin/eslint.js', ['.', '--max-warnings=0', ...(isWhole ? [] : cache)]),
  run('Layout', 'node_modules/prettier/bin/prettier.cjs', ['.', '--check', '--cache', '--log-level=warn']),
]);
close();
