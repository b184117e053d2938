import { type Dice, playRandomGames } from '#/core/playRandomGames';
import { accepted, type Answer } from '#/core/requests/Answer';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { countServerChange } from '#/core/requests/serverChanges';
import { RecordLoader } from './RecordLoader';

/*
 * A fuzz test. The user opens one profile after the other, while their records are changed here and elsewhere, and
 * answers and copies come late, never or as a refusal. In the end, the profile shows the record as the server had it at
 * the last request, and the device's copy is the same.
 */

type Doe = { id: number; cage: number };
type Request = { take: () => void; end: (answer?: Answer<Doe> | null) => void };

async function settled() {
  for (let turn = 0; turn < 15; turn += 1) await Promise.resolve();
}

async function play({ oneOf }: Dice, steps: string[]) {
  const isAlone = oneOf([true, false]);
  let cage = 0;
  const herd = new Map([1, 2].map((id): [number, Doe] => [id, { id, cage }]));
  const copies = new Map<number, Doe>();
  const requests = new Set<Request>();
  const reading = new Set<() => void>();
  const readFrom = async (id: number) => {
    const copy = copies.get(id) ?? null;
    await new Promise<void>((resolve) => reading.add(resolve));
    return copy;
  };
  const loader = new RecordLoader<number, Doe, Doe>({
    read: readFrom,
    ask: (id) =>
      new Promise((resolve, reject) => {
        let taken: Doe | undefined;
        const request: Request = {
          take: () => void (taken ??= herd.get(id)),
          end(answer) {
            requests.delete(request);
            request.take();
            if (answer === null) reject(new Error('Network request failed'));
            else resolve(answer ?? accepted(taken as Doe));
          },
        };
        requests.add(request);
      }),
    recordOf: (doe) => doe,
    write: (doe, id) => void copies.set(id, doe),
  });
  let id = 1;
  loader.start('1', 1);
  const move = () => void herd.set(id, { id, cage: (cage += 1) });

  const moves = {
    moveElsewhere: move,
    async save() {
      move();
      countServerChange();
      await oneOf([loader.reload, loader.reloadIfStale])();
    },
    changeHere() {
      if (loader.state.record?.id !== id) return;
      move();
      countServerChange();
      loader.change((doe) => ({ ...doe, cage }));
    },
    open() {
      id = oneOf([1, 2]);
      if (!loader.answers(String(id))) loader.start(String(id), id);
    },
    readCopy() {
      const read = oneOf([...reading]);
      if (read) reading.delete(read);
      read?.();
    },
    take: () => oneOf([...requests])?.take(),
    answer: () => oneOf([...requests])?.end(),
    lose: () => oneOf([...requests])?.end(null),
    refuse: () =>
      oneOf([...requests])?.end({ status: oneOf([403, 503]), ok: false, data: { message: 'No' } as never }),
  };
  async function end() {
    do {
      reading.forEach((read) => read());
      oneOf([...requests])?.end();
      await settled();
    } while (requests.size > 0);
  }

  const names = (Object.keys(moves) as (keyof typeof moves)[]).filter(
    (name) => !isAlone || name !== 'moveElsewhere',
  );
  for (let step = 0; step < 40; step += 1) {
    const name = oneOf(names);
    await moves[name]();
    await settled();
    steps.push(`${name}: ${JSON.stringify(herd.get(id))} | ${JSON.stringify(loader.state.record)}`);
  }
  await end();
  // Who works alone sees the newest without asking again.
  if (!isAlone || loader.state.hasFailed || loader.state.isRefused) {
    countServerChange();
    await oneOf([loader.reload, loader.reloadIfStale])();
    await settled();
    await end();
  }
  const wanted = JSON.stringify(herd.get(id));
  return [
    ['The profile shows', loader.state.record],
    ['The copy is', copies.get(id)],
  ].flatMap(([what, doe]) =>
    JSON.stringify(doe) === wanted ? [] : `${what as string} ${JSON.stringify(doe)} in place of ${wanted}`,
  );
}

test('in any order of answers, the newest record is shown and kept', async () => {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(true);
  await playRandomGames(300, play);
});
