import { openRabbitry } from './openRabbitry';
import { saveRows } from './saveRows';

/** Milliseconds of each answer, on a line that bears several side by side. */
const answerTime = 1000;
const typingTime = 10_000;

/**
 * Gives the milliseconds from the next press until "Success" can be read, or the title of a sheet no more. (A text,
 * since the names that tsx gives to functions don't exist in the page.)
 */
const timeUntilSaved = (sheet?: string) => `new Promise((resolve, reject) => {
  setTimeout(() => reject(new Error('Nothing says that it is saved')), 60_000);
  addEventListener('click', ({ timeStamp }) => {
    requestAnimationFrame(function look() {
      const isThere = document.body.innerText.includes(${JSON.stringify(sheet ?? 'Success')});
      if (isThere === ${sheet === undefined}) resolve(performance.now() - timeStamp);
      else requestAnimationFrame(look);
    });
  }, { capture: true, once: true });
})`;

/** How many answers in a row a breeder with two farms waits for after "Save". */
export async function measureSaves(folder: string, rows = saveRows) {
  const { rabbitry, visitor, close } = await openRabbitry(folder);
  rabbitry.fail({ delay: answerTime, times: Infinity });
  const results = [];
  for (const { way, entries, save, sheet, ...row } of rows) {
    await visitor.page.reload();
    for (const name of way) await visitor.press(name);
    for (const enter of entries) {
      await visitor.pause(typingTime / entries.length);
      await enter(visitor);
    }
    const [time] = await Promise.all([visitor.page.evaluate<number>(timeUntilSaved(sheet)), save(visitor)]);
    results.push({ ...row, answers: time / answerTime });
  }
  await close();
  return results;
}
