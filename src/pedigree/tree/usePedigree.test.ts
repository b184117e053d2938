/*
 * Follows a pedigree from its stored copy to the server's answer, with each request held open
 * until the test replies. The mocked services push a description and a resolver to `asked`, and
 * `answer` settles the newest of them. A tree named 'Copy' is stored for id 5 before each test, so
 * the name of the first animal tells which source is on show.
 */
import { act, renderHook } from '@testing-library/react-native';

import { BreederService } from '#/api/breeders/BreederService';
import { getPadigree, setPadigree } from '#/api/LocalCache';
import type { PedigreeTree } from '#/api/pedigrees/PedigreeTree';
import type { Answer } from '#/core/requests/Answer';
import { fullTree } from './fullTree.fixture';
import type { PedigreeSubject } from './PedigreeSubject';
import { usePedigree } from './usePedigree';

type Reply = (answer: Answer<PedigreeTree>) => void;

const named = (name: string, more = {}): PedigreeTree => {
  const tree = fullTree(2);
  // `name` comes last, so `more` can add fields but not replace it.
  return { ...tree, g1: { id: 1, level: 'me', ...more, name } };
};
const accepted = (tree: PedigreeTree) => ({ status: 200, ok: true, data: tree });

let asked: { way: string; reply: Reply }[];

async function open(subject: Partial<PedigreeSubject> = {}) {
  const view = renderHook(() => usePedigree({ id: 5, isKit: false, isTab: false, ...subject }));
  // An empty `act` lets the work begun by the first render settle before the test looks.
  await act(async () => {});
  return {
    shown: () => view.result.current,
    name: () => view.result.current.tree?.g1?.name,
    answer: (answer: Answer<PedigreeTree>) => act(async () => asked.at(-1)?.reply(answer)),
  };
}

beforeEach(async () => {
  asked = [];
  // The promise gives its resolver away, so loading can be observed for as long as the test wants.
  // Requests are described like "breeder 5" followed by the query.
  const ask = (kind: string) => (id: number | string, query?: string) =>
    new Promise<Answer<PedigreeTree>>((reply) => asked.push({ way: `${kind} ${id}${query}`, reply }));
  jest.spyOn(BreederService, 'getPedigreesByBreeder').mockImplementation(ask('breeder'));
  jest.spyOn(BreederService, 'getPedigreesByLitter').mockImplementation(ask('kit'));
  await setPadigree(named('Copy'), 5);
});

afterEach(() => jest.restoreAllMocks());

test('the copy shows until the server answers, and survives a server that is broken', async () => {
  const { shown, name, answer } = await open();
  expect(name()).toBe('Copy');
  expect(shown().isLoading).toBe(false);
  // The error body is an object too, but it must neither be shown as a tree nor replace the stored
  // copy.
  await answer({ status: 500, ok: false, data: { message: 'Oops' } as PedigreeTree });
  expect(name()).toBe('Copy');
  expect((await getPadigree(5))?.g1?.name).toBe('Copy');
  await act(async () => shown().getPedigrees());
  // Asking again shows as loading even with a tree on screen, unlike the first request behind a
  // stored copy.
  expect(shown().isLoading).toBe(true);
  await answer(accepted(named('New')));
  expect(shown().isLoading).toBe(false);
  expect((await getPadigree(5))?.g1?.name).toBe('New');
});

test('a kit is never shown as the breeder that has the same id', async () => {
  const { name, answer, shown } = await open({ isKit: true });
  expect(asked[0]?.way).toMatch(/^kit 5\?generations=/);
  // The copy stored under 5 belongs to the breeder, so the kit has nothing to show before its
  // answer.
  expect(shown().isLoading).toBe(true);
  await answer(accepted(named('Kit', { kit: { id: 5 } })));
  expect(name()).toBe('Kit');
});

test("an ancestor's pedigree is asked for by its entry, and is not kept as the subject's", async () => {
  const { shown, name, answer } = await open();
  await answer(accepted(named('Subject')));
  await act(async () => shown().viewAncestor({ id: 77, level: 'g2.m1' }));
  // The path keeps the subject's id, 5, and the query names the ancestor's entry, 77.
  expect(asked.at(-1)?.way).toMatch(/^breeder 5\?generations=\d&pedigree_id=77$/);
  expect(shown().isLoading).toBe(true);
  await answer(accepted(named('Dam')));
  expect(name()).toBe('Dam');
  // The ancestor's tree was shown without being stored, so the next opening starts with the
  // subject again.
  expect((await getPadigree(5))?.g1?.name).toBe('Subject');
});

test('a change of the tree is told to the opener', async () => {
  const afterSave = jest.fn();
  const { shown } = await open({ afterSave });
  await act(async () => shown().getPedigrees());
  expect(afterSave).not.toHaveBeenCalled();
  await act(async () => shown().reloadPedigree());
  expect(afterSave).toHaveBeenCalledTimes(1);
  // Opening, `getPedigrees` and `reloadPedigree` each send one request, but only the last tells
  // the opener.
  expect(asked).toHaveLength(3);
});
