import { type Dice, playRandomGames } from '#/core/playRandomGames';
import { accepted, type Answer } from '#/core/requests/Answer';
import { applyEdit } from './applyEdit';
import type { Edit } from './Edit';
import { readModifyWrite } from './readModifyWrite';

/*
 * A fuzz test. A form and other devices change one record. The server takes it whole, and may refuse it, not receive
 * it, or lose its answer; then the user saves the same form again. In the end the record has each change once.
 */

type Task = { id: number | string; name: string; days: number | string };
type Photo = { path: string; localPath?: string };
type Doe = { name: string; cage: string; tasks: Task[]; photos: Photo[]; notes: string[] };

/** What an entry says, whatever its id. */
const textOf = (entry: Task | Photo | string | unknown) => {
  const { name, days, path = `${name} ${days}` } = Object(entry) as Record<string, string>;
  return typeof entry === 'string' ? entry : path;
};

const contentOf = ({ name, cage, tasks, photos, notes }: Doe) =>
  JSON.stringify([name, cage, ...[tasks, photos, notes].map((list) => list.map(textOf).sort())]);

async function play({ oneOf }: Dice, steps: string[]) {
  let count = 0;
  const next = () => (count += 1);
  let stored: Doe = { name: 'Ada', cage: 'A1', tasks: [], photos: [], notes: [] };
  /** The record with everybody's changes. */
  let wanted = stored;
  const change = (doe: Doe, members: Partial<Doe>): Doe => ({ ...doe, ...members });

  /** One change of a record, which can be done to any state of it. */
  function anyChange(doe: Doe, isHere: boolean): (doe: Doe) => Doe {
    const text = `text ${next()}`;
    const id = isHere ? `new_${next()}` : next();
    // Two entries may say the same on purpose. Of such, nobody could tell which one has gone.
    const isSingle = <Entry>(entry: Entry, _: number, all: readonly Entry[]) =>
      all.filter((other) => textOf(other) === textOf(entry)).length === 1;
    const without = <Entry>(list: readonly Entry[], gone: Entry | undefined) =>
      list.filter((entry) => textOf(entry) !== textOf(gone));
    const task = oneOf(doe.tasks.filter(isSingle));
    const photo = oneOf(doe.photos);
    const gone = oneOf(doe.notes.filter(isSingle).filter((one) => isHere || one !== 'Calm'));
    // Equal entries that two devices add at the same time count as one.
    const name = isHere ? oneOf(['Weigh', 'Check', text]) : text;
    const days = oneOf([7, 14]);
    const note = isHere ? oneOf([text, 'Calm']) : text;
    return oneOf<(doe: Doe) => Doe>([
      (one) => change(one, { name: text }),
      (one) => change(one, { cage: text }),
      (one) => change(one, { tasks: [...one.tasks, { id, name, days: isHere ? String(days) : days }] }),
      (one) => change(one, { tasks: without(one.tasks, task) }),
      (one) =>
        change(one, { photos: [...one.photos, { path: text, ...(isHere && { localPath: id as string }) }] }),
      (one) => change(one, { photos: without(one.photos, photo) }),
      (one) => change(one, { notes: [...one.notes, note] }),
      (one) => change(one, { notes: without(one.notes, gone) }),
    ]);
  }

  const keep = (doe: Doe): Doe => ({
    ...doe,
    tasks: doe.tasks.map((task) => ({
      ...task,
      id: typeof task.id === 'string' ? next() : task.id,
      days: Number(task.days),
    })),
    photos: doe.photos.map(({ path }) => ({ path })),
  });

  async function save(edit: Edit<Doe>, fault: string) {
    const send = async (doe: Doe): Promise<Answer<Doe>> => {
      if (fault === 'refused') return { status: 422, ok: false, data: null };
      if (fault !== 'not heard') stored = keep(doe);
      if (fault !== 'none') throw new Error('Network request failed');
      return accepted(stored);
    };
    const answer = await readModifyWrite(
      { record: 'doe', ask: async () => accepted(stored), send },
      (newest) => applyEdit(newest, edit),
    ).catch(() => null);
    return answer?.ok ?? false;
  }

  for (let visit = 0; visit < 12; visit += 1) {
    const from = stored;
    let to = from;
    const changes = Array.from({ length: oneOf([1, 2, 3]) }, () => {
      const made = anyChange(to, true);
      to = made(to);
      return made;
    });
    steps.push(`form: ${contentOf(from)} -> ${contentOf(to)}`);
    let isSaved = false;
    for (let attempt = 0; !isSaved; attempt += 1) {
      const other = anyChange(from, false);
      if (attempt === 0 && oneOf([true, false])) {
        stored = other(stored);
        wanted = stored;
        steps.push(`elsewhere: ${contentOf(stored)}`);
      }
      if (attempt === 0) wanted = changes.reduce((doe, made) => made(doe), wanted);
      const fault = oneOf(['none', 'answer lost', 'not heard', 'refused']);
      isSaved = await save({ from, to }, fault);
      steps.push(`save (${fault}): ${contentOf(stored)}`);
    }
    if (contentOf(stored) !== contentOf(wanted))
      return [`${contentOf(stored)}\n    in place of ${contentOf(wanted)}`];
  }
  return [];
}

test('whatever is saved again, and whoever else was there, each change is in the record once', () =>
  playRandomGames(300, play));
