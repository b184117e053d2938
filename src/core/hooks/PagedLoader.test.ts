import { type Dice, playRandomGames } from '#/core/playRandomGames';
import type { Answer } from '#/core/requests/Answer';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { countServerChange } from '#/core/requests/serverChanges';
import { PagedLoader, type PagedSource } from './PagedLoader';

/*
 * A fuzz test. A user scrolls, searches and changes a list, while others change it too, and answers come late, never or
 * as a refusal. After a reload and scrolling to the end, the list has each row of the server once. If nobody else has
 * changed anything, it has them without a reload.
 */

type Rabbit = { id: number; weight: number };
type Page = { rabbits?: { data: Rabbit[]; last_page: number; total: number }; message?: string };
type Request = {
  name: string;
  answer?: Answer<Page>;
  take: () => void;
  end: (answer: Answer<Page> | null) => void;
};

const pageSize = 3;
const inSight = 4;

async function settled() {
  for (let turn = 0; turn < 25; turn += 1) await Promise.resolve();
}

async function play({ oneOf }: Dice, steps: string[]) {
  const isAlone = oneOf([true, false, false]);
  const below = (end: number) => oneOf(Array.from({ length: end }, (_, index) => index));
  let lastId = 0;
  const rabbit = (): Rabbit => ({ id: (lastId += 1), weight: 0 });
  let herd = Array.from({ length: below(16) }, rabbit);
  const found = (search: string) => (search ? herd.filter(({ id }) => id % 2 === 0) : herd);

  const copies: Record<string, Rabbit[]> = {};
  let requests: Request[] = [];
  const source: PagedSource<Rabbit, string, Page> = {
    pageSize,
    ask: (search, page) =>
      new Promise((resolve, reject) => {
        const request: Request = {
          name: `${search}${page}`,
          take() {
            const rows = found(search);
            const data = rows.slice(pageSize * (page - 1), pageSize * page);
            const last_page = Math.max(1, Math.ceil(rows.length / pageSize));
            const body = { rabbits: { data, last_page, total: rows.length } };
            request.answer ??= { status: 200, ok: true, data: body };
          },
          end(answer) {
            requests = requests.filter((other) => other !== request);
            if (answer) resolve(answer);
            else reject(new Error('Network request failed'));
          },
        };
        requests.push(request);
      }),
    pageOf: ({ rabbits }) => rabbits,
    copyOf: (search) => ({
      read: async () => copies[search] ?? null,
      write: (rows) => void (copies[search] = rows),
    }),
  };
  const list = new PagedLoader(source);
  let search = '';
  list.start(search, search);

  let top = 0;
  let told = '';
  let drawn = '';
  let isEndTold = false;
  /** What the screen does by itself: it reports the rows in sight, and asks for more once when it nears the end. */
  function draw() {
    const { rows, hasFailed } = list.state;
    top = Math.max(0, Math.min(top, rows.length - inSight));
    const ids = rows.slice(top, top + inSight).map(({ id }) => id);
    if (told !== ids.join()) list.look(ids);
    told = ids.join();
    const all = rows.map(({ id }) => id).join();
    if (drawn !== all) isEndTold = false;
    drawn = all;
    const isAtEnd = top + inSight >= rows.length;
    if (isAtEnd && !isEndTold && !hasFailed) list.more();
    isEndTold = isAtEnd;
  }
  function change(id: number, weight: number) {
    herd = herd.map((one) => (one.id === id ? { id, weight } : one));
  }

  const moves = {
    add: () => void herd.splice(below(herd.length + 1), 0, rabbit()),
    leave: () => void herd.splice(below(herd.length), 1),
    move: () => void herd.splice(below(herd.length), 0, ...herd.splice(below(herd.length), 1)),
    weigh: () => herd.length && change(oneOf(herd).id, (lastId += 1)),
    scroll: () => void (top += oneOf([-8, -3, 3, 8])),
    scrollOn: () => void (top += 5),
    more: () => list.more(),
    refresh: () => list.refresh(),
    /** A form was saved, here or on another screen. */
    async save() {
      moves[oneOf(['add', 'leave', 'move', 'weigh'] as const)]();
      countServerChange();
      await oneOf([list.reload, list.reloadIfStale])();
    },
    takeOut() {
      const row = oneOf(list.state.rows);
      if (!row) return;
      herd = herd.filter(({ id }) => id !== row.id);
      countServerChange();
      list.takeOut(row.id);
    },
    changeHere() {
      const row = oneOf(list.state.rows);
      if (!row) return;
      const weight = (lastId += 1);
      change(row.id, weight);
      countServerChange();
      list.change(row.id, { weight });
    },
    search() {
      search = oneOf(['', 'even']);
      if (list.answers(search)) return;
      list.start(search, search);
      // Another list, though it may begin with the same rows.
      isEndTold = false;
    },
    take: () => oneOf(requests)?.take(),
    answer() {
      const request = oneOf(requests);
      request?.take();
      request?.end(request.answer ?? null);
    },
    answerAll: () => answerAll(),
    lose: () => oneOf(requests)?.end(null),
    refuse: () => oneOf(requests)?.end({ status: oneOf([403, 503]), ok: false, data: { message: 'No' } }),
  };
  async function answerAll() {
    for (let turn = 0; requests.length > 0; turn += 1) {
      if (turn > 200) throw new Error('The list asks without end.');
      const [request] = requests;
      request?.take();
      request?.end(request.answer ?? null);
      await settled();
      draw();
    }
  }

  const others = ['add', 'leave', 'move', 'weigh', 'save'];
  const names = (Object.keys(moves) as (keyof typeof moves)[]).filter(
    (name) => !isAlone || !others.includes(name),
  );
  for (let step = 0; step < 60; step += 1) {
    const name = oneOf([...names, 'answer', 'answerAll', 'scrollOn'] as const);
    await moves[name]();
    await settled();
    draw();
    const rows = list.state.rows.map(({ id }) => id).join(' ');
    steps.push(
      `${name}: ${found(search)
        .map(({ id }) => id)
        .join(' ')} | ${rows} | from ${top}, ${requests.map((one) => one.name).join()}`,
    );
  }

  await answerAll();
  if (!isAlone) {
    countServerChange();
    await oneOf([list.reload, list.reloadIfStale])();
    await settled();
    await answerAll();
  }
  const { hasFailed, isRefused } = list.state;
  if (hasFailed || isRefused) await oneOf([list.reload, list.refresh])();
  await answerAll();
  for (let place = 0; list.state.hasMore || place < list.state.rows.length; place += 2) {
    if (place > 200) throw new Error('The list never ends.');
    top = place;
    draw();
    await settled();
    await answerAll();
  }
  const expected = JSON.stringify(found(search));
  return [
    ['The list', list.state.rows],
    ['The copy', copies[search] ?? []],
  ].flatMap(([what, rows]) => {
    const text = JSON.stringify(rows);
    return text === expected ? [] : `${what as string} has ${text}\n    in place of ${expected}`;
  });
}

test('whoever asks again and reads to the end sees each row of the server once', async () => {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(true);
  await playRandomGames(300, play);
});
