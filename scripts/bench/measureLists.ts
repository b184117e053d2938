/*
 * Measures what more breeders cost when a list is scrolled and when a picker is opened and
 * searched. Each tour gets a newly opened rabbitry that already shows its breeders, with a meter
 * for that page. Scrolling finds its base at the beginning of the same list, while the picker
 * needs a second tour in a small rabbitry. The tours run one after the other, so that none takes
 * processor time from another.
 */
import type { PageVisitor } from '../../e2e/harness/PageVisitor';
import { median } from './median';
import { openRabbitry } from './openRabbitry';
import { PageMeter } from './PageMeter';

/** A row of the report: the value is shown as a multiple of the base. */
type Comparison = { name: string; value: number; base: number; unit: 'ms' | 'MB' };

type Tour<Result> = (visitor: PageVisitor, meter: PageMeter) => Promise<Result>;

/** Opens the Breeders tab in a rabbitry of this size, and measures there. */
async function inRabbitry<Result>(folder: string, breeders: number, tour: Tour<Result>) {
  const { visitor, tools, close } = await openRabbitry(folder, breeders);
  await visitor.press('Breeder');
  await visitor.sees(/^ID: /);
  const result = await tour(visitor, await PageMeter.on(visitor.page, tools));
  await close();
  return result;
}

/** Through all breeders, ten a page: what the last ten pages cost against the first ones. */
const scroll = (breeders: number): Tour<Comparison[]> =>
  async function (visitor, meter) {
    const { page } = visitor;
    await visitor.press('All');
    await page.waitForTimeout(1000);
    await page.mouse.move(200, 500);
    const memoryBefore = await meter.megabytes();

    // With 2,000 breeders the last page is 200: pages 2 to 11 are the first ten measured, 191 to
    // 200 the last ten, and those between are only loaded.
    const lastPage = breeders / 10;
    const [first, last]: [number[], number[]] = [[], []];
    const longest = { first: 0, last: 0 };
    for (let number = 2; number <= lastPage; number++) {
      // The `&` ends the number, so that page 2 isn't taken for page 20.
      const isPage = (address: string) =>
        new URL(address).pathname.endsWith('admin/breeders') && address.includes(`page=${number}&`);
      const loadPage = async () => {
        // Waiting starts before the wheel turns, or a quick answer could be missed.
        const answer = page.waitForResponse((response) => isPage(response.url()));
        await page.mouse.wheel(0, 20_000);
        await (await answer).finished();
      };
      if (number <= 11) first.push(await meter.workOf(loadPage));
      else if (number > lastPage - 10) last.push(await meter.workOf(loadPage));
      else await loadPage();
      if (number === 11) longest.first = await meter.longestTask();
      // Reading sets the longest task back to zero, so this drops what the middle pages left, and
      // the reading after the loop covers the last ten pages alone.
      if (number === lastPage - 10) await meter.longestTask();
    }
    longest.last = await meter.longestTask();
    return [
      { name: 'Work for a page', value: median(last), base: median(first), unit: 'ms' },
      { name: 'Longest task', value: longest.last, base: longest.first, unit: 'ms' },
      { name: 'Memory', value: await meter.megabytes(), base: memoryBefore, unit: 'MB' },
    ];
  };

/** Choosing a father among all breeders. */
const pick: Tour<{ opening: number; searching: number; memory: number }> = async (visitor, meter) => {
  const { page } = visitor;
  await visitor.press('Add');
  await visitor.press('ADD');
  await visitor.sees('Father');
  await page.waitForTimeout(1000);
  const openings: number[] = [];
  const searches: number[] = [];
  for (let run = 0; run < 5; run++) {
    openings.push(
      await meter.workOf(async () => {
        await visitor.press('Father');
        await visitor.sees(/\u00a0:\u00a0/);
      }),
    );
    await visitor.press('Start searching');
    // The meter counts the work of the main thread, not the time that passes, so the pauses
    // between the keys add nothing by themselves.
    searches.push(await meter.workOf(() => page.keyboard.type('Ro', { delay: 100 })));
    await visitor.press('Back');
    await page.waitForTimeout(500);
  }
  return { opening: median(openings), searching: median(searches), memory: await meter.megabytes() };
};

/** How the app bears a rabbitry that has grown large. */
export async function measureLists(folder: string): Promise<Comparison[]> {
  // Both numbers must agree: the tour reckons its last page from its own, and would wait for a
  // page that doesn't exist if that were larger.
  const scrolling = await inRabbitry(folder, 2000, scroll(2000));
  const few = await inRabbitry(folder, 60, pick);
  const many = await inRabbitry(folder, 5000, pick);
  return [
    ...scrolling,
    { name: 'Opening a picker', value: many.opening, base: few.opening, unit: 'ms' },
    { name: 'Searching a picker', value: many.searching, base: few.searching, unit: 'ms' },
    { name: 'Memory with a picker', value: many.memory, base: few.memory, unit: 'MB' },
  ];
}
