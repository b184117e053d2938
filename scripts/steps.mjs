import { spawn } from 'node:child_process';
import { root } from './setUp.mjs';

export const total = { passed: 0, failed: 0 };

/** What the walks say that passed at their second try only. */
const secondTries = new Set();

/** What the runners say when they are through: these scripts themselves, Jest, and Node's own. */
function countsOf(output) {
  const closing = output.match(/^(\d+) passed, (\d+) failed$/m);
  if (closing) return { passed: Number(closing[1]), failed: Number(closing[2]) };
  const count = (pattern) => [...output.matchAll(pattern)].reduce((sum, match) => sum + Number(match[1]), 0);
  return {
    passed: count(/^(?:Tests:.*|\W*pass) (\d+)(?: passed.*)?$/gm),
    failed: count(/^(?:Tests: +|\W*(?:fail|cancelled) )(\d+)(?: failed.*)?$/gm),
  };
}

/**
 * Runs one step and adds it to the total: the tests that it counts, or itself where it counts none.
 * A quiet step shows its output only when it fails, so that several can run side by side.
 */
export function step(name, command, args, { env = {}, isQuiet = false } = {}) {
  const start = Date.now();
  return new Promise((resolve) => {
    if (!isQuiet) console.log(`\n${name} ...`);
    const child = spawn(command, args, {
      cwd: root,
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, ...env },
    });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding('utf8').on('data', (text) => {
        output += text;
        if (!isQuiet) process.stdout.write(text);
      });
    }
    child.on('error', (error) => (output += error.message));
    child.on('close', (code) => {
      const { passed, failed } = countsOf(output);
      const isDone = code === 0 && failed === 0;
      total.passed += passed || Number(isDone);
      total.failed += failed || Number(!isDone);
      for (const [line] of output.matchAll(/Took two tries: .*/g)) secondTries.add(line);
      if (isQuiet && !isDone) console.log(`\n${output}`);
      console.log(
        `${name}: ${isDone ? 'done' : 'FAILED'} after ${Math.round((Date.now() - start) / 1000)} s`,
      );
      resolve(isDone);
    });
  });
}

/** Ends the command with its closing line, below what passed by luck. */
export function close() {
  if (secondTries.size > 0) console.log(['', ...secondTries].join('\n'));
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed > 0 ? 1 : 0;
}
