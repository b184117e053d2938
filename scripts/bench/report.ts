/*
 * Prints four tables that set the built app against a base: its start, its long lists, its saves
 * and a large herd. The starts are measured here, in two browser profiles that stay open through
 * all rounds. The other tables come from functions that open and close rabbitries of their own,
 * called in turn so that they don't slow each other down.
 */
import { openSite } from '../site';
import { measureHerd } from './measureHerd';
import { measureLists } from './measureLists';
import { measureSaves } from './measureSaves';
import { measureStart, type Start } from './measureStart';
import { median } from './median';
import { openProfile, openRabbitry } from './openRabbitry';

const runs = 21;
/** Browsers keep the compiled script of a page that has been opened a few times, as breeders do. */
const warmUps = 4;
/** Stands on the tab bar. */
const firstScreen = 'Tasks';
/**
 * Node and the script itself come first, then the folders in the order in which
 * `scripts/bench.mjs` gives them.
 */
const [, , emptyFolder = '', appFolder = ''] = process.argv;

function print(name: string, value: number, base: number, unit: string, goal = '') {
  const show = (amount: number) => `${amount.toFixed(unit === 'MB' ? 2 : 0)} ${unit}`;
  // 1500 against 1000 gives 1.50. Equal values count as 1, since 0 MB against 0 MB would give NaN.
  const ratio = (value === base ? 1 : value / base).toFixed(2);
  console.log(`${name.padEnd(28)}${ratio} times  (${show(value)} against ${show(base)}${goal})`);
}

async function report() {
  const emptySite = await openSite(emptyFolder, null);
  const empty = await openProfile('empty');
  const { address, context: app, visitor, close } = await openRabbitry(appFolder);
  // The sign-in stays with the context, so the measured starts can each open a page of their own.
  await visitor.page.close();

  // In turns, so that a busy moment of the machine slows down both.
  const [emptyStarts, appStarts]: [Start[], Start[]] = [[], []];
  for (let run = 0; run < warmUps + runs; run++) {
    emptyStarts.push(await measureStart(empty, emptySite.address, 'Nothing here'));
    appStarts.push(await measureStart(app, address, firstScreen));
  }
  await Promise.all([empty.close(), close()]);
  await emptySite.close();

  const rows = [
    ['First paint', 'firstPaint', 1, 'ms', ', goal: 1.3 times'],
    ['First screen', 'painted', 1, 'ms', ', goal: 1.3 times'],
    ['Script', 'script', 1024, 'KB'],
    ['Memory', 'memory', 1024 * 1024, 'MB'],
  ] as const;
  console.log(`\nA signed-in start against an empty Expo app, medians of ${runs}:`);
  for (const [name, member, unit, unitName, goal] of rows) {
    // Of 25 starts the first 4 are dropped, which leaves 21 for the median.
    const medianOf = (starts: Start[]) => median(starts.slice(warmUps).map((start) => start[member])) / unit;
    print(name, medianOf(appStarts), medianOf(emptyStarts), unitName, goal);
  }

  const lists = await measureLists(appFolder);
  console.log(
    '\nThe end of a list of 2,000 breeders against its beginning, and pickers over 5,000 against 60:',
  );
  for (const { name, value, base, unit } of lists) print(name, value, base, unit);

  console.log('\nAnswers in a row until "Success", on a slow line with two farms:');
  for (const { name, answers, goal } of await measureSaves(appFolder))
    console.log(`${name.padEnd(28)}${answers.toFixed(2)} answers  (goal: ${goal} or fewer)`);

  console.log('\n5,000 breeders against 60, on a slow phone and a weak line:');
  for (const { name, value, base, unit, goal } of await measureHerd(appFolder))
    print(name, value, base, unit, `, goal: ${goal}`);
}

report().catch((error: unknown) => {
  console.error(error);
  // Browsers and servers that are still open could keep the process alive. Ending it here also
  // removes the profiles.
  process.exit(1);
});
