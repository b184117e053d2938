import type { openRabbitry } from './openRabbitry';
import type { PageMeter } from './PageMeter';

export type Stage = Awaited<ReturnType<typeof openRabbitry>> & {
  meter: PageMeter;
  /** Resolves when neither the line nor the page has had anything to do for a while. */
  rest: () => Promise<void>;
};

export type HerdRow = {
  name: string;
  unit: 'ms' | 'MB' | 'px';
  /** What 5,000 breeders may come to. */
  goal: string;
  /** Leads to where it is measured, which doesn't count. */
  prepare?: (stage: Stage) => Promise<unknown>;
  measure: (stage: Stage) => Promise<number>;
};

async function timeOf(step: () => Promise<unknown>) {
  const start = Date.now();
  await step();
  return Date.now() - start;
}

const restart = async ({ visitor }: Stage) => {
  await visitor.page.reload();
  await visitor.sees('Tasks');
};

const search = async ({ visitor }: Stage) => {
  await visitor.press('Breeder');
  await visitor.sees(/^ID: /);
  return timeOf(async () => {
    await visitor.search('Clementine');
    await visitor.missesNow(/^Ac(er|orn)/);
    await visitor.sees('Clementine');
  });
};

/** A day in the middle of a month: the first and the last ones also stand in the months beside it. */
function dayWithTasks(monthsAhead: number) {
  const today = new Date();
  const day = new Date(today.getFullYear(), today.getMonth() + monthsAhead, 15);
  return new RegExp(`^${day.toLocaleString('en', { month: 'long' })} [12]\\d, (?!no tasks)`);
}

/** What a breeder with a large herd waited for once. Each row goes on where the one before has left the app. */
export const herdRows: HerdRow[] = [
  {
    name: 'Work of a start',
    unit: 'ms',
    goal: '3000 ms',
    async measure(stage) {
      await restart(stage);
      await stage.rest();
      return stage.meter.busy();
    },
  },
  {
    name: 'Written by a start',
    unit: 'MB',
    goal: 'what has changed, here nothing',
    measure: ({ meter }) => meter.megabytesWritten(),
  },
  { name: 'A search', unit: 'ms', goal: 'as with 60', measure: search },
  {
    name: 'A search in a start',
    unit: 'ms',
    goal: 'as any search',
    async measure(stage) {
      await restart(stage);
      return search(stage);
    },
  },
  {
    name: 'Scrolled by a finger',
    unit: 'px',
    goal: '100 px or more',
    prepare: ({ visitor }) => visitor.press('Tasks'),
    async measure({ visitor }) {
      await visitor.swipe(/^Menu of /, { y: -150 });
      return visitor.page.evaluate(() =>
        Math.max(...[...document.querySelectorAll('div')].map(({ scrollTop }) => scrollTop)),
      );
    },
  },
  {
    name: 'Next month, in sight',
    unit: 'ms',
    goal: '2000 ms',
    async prepare({ visitor }) {
      await visitor.press('Calendar');
      await visitor.control(dayWithTasks(0)).waitFor();
    },
    measure: ({ visitor }) =>
      timeOf(async () => {
        await visitor.press('Next month');
        await visitor.control(dayWithTasks(1)).waitFor();
      }),
  },
  {
    name: 'Litter sizes, longest task',
    unit: 'ms',
    goal: '100 ms',
    async prepare({ visitor }) {
      await visitor.press('More');
      await visitor.press('Reports');
      await visitor.control('Litter Size').waitFor();
    },
    async measure({ visitor, meter, rest }) {
      await visitor.control('Litter Size').scrollIntoViewIfNeeded();
      const place = await visitor.control('Litter Size').boundingBox();
      await meter.longestTask();
      // Nothing is looked for meanwhile: that would be work of the page too.
      await visitor.page.mouse.click((place?.x ?? NaN) + 20, (place?.y ?? NaN) + 5);
      await rest();
      return meter.longestTask();
    },
  },
  {
    name: 'Doe picker, opened',
    unit: 'ms',
    goal: '1000 ms',
    async prepare({ visitor }) {
      await visitor.press('Dashboard');
      await visitor.press('Add');
      await visitor.press('Breed');
      await visitor.sees('Doe');
    },
    measure: ({ visitor }) =>
      timeOf(async () => {
        await visitor.press('Doe');
        await visitor.sees(/^\S.* : \w+$/);
      }),
  },
];
