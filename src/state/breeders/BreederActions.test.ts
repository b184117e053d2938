/*
 * Runs the breeder actions through the store and the local cache, with HTTP, alerts and crash
 * reports faked. A test sets the HTTP answer, dispatches an action, and then compares what the
 * user was told, what the caller heard, and what the store or the cache holds. Store and cache are
 * not emptied between tests, so a test has to set up or measure the state that it compares with.
 */
import type { Breeder } from '#/api/breeders/Breeder';
import type { ButcheringUndo } from '#/api/breeders/statusBodies';
import { getBreeder, getBreederLitters, getBreedersList, getReview, setBreedersList } from '#/api/LocalCache';
import type { Answer } from '#/core/requests/Answer';
import { showAlert } from '#/platform/alert';
import { platformFetch } from '#/platform/http';
import type { Dispatch } from '#/state/Action';
import { store } from '#/state/store';
import { BreederActions } from './BreederActions';
import { loadBreeder } from './loadBreeder';

// Jest lifts these calls above the imports, so the store and the actions already load with the
// fakes.
jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn(), setCrashUser: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const fetchMock = jest.mocked(platformFetch);
/**
 * Joins title and message, so that one string in a table can check both.
 */
const alerts = () => jest.mocked(showAlert).mock.calls.map(([{ title, message }]) => `${title}: ${message}`);
const headers = { 'content-type': 'application/json' };

/** The next requests get this answer; without a status they fail. */
function answerWith(status: number | null, body: unknown = {}) {
  // Builds a new Response for each request, because a body can be read only once and an action may
  // send several requests.
  fetchMock.mockImplementation(async () => {
    if (status === null) throw new Error('Network request failed');
    return new Response(JSON.stringify(body), { status, headers });
  });
}

// Clears the recorded calls but not the implementations: an answer set by `answerWith` lasts until
// the next one replaces it.
beforeEach(() => jest.clearAllMocks());

/**
 * Creating and updating name `tattoo` as their `formField`, so this refusal raises no alert there.
 * `updateMultipleBreeder` names none and does alert.
 */
const taken = { errors: { tattoo: ['The ID 7 is taken.'] } };
/**
 * Two fields are refused, neither of them `tattoo`; the alert is expected to quote the first
 * message only.
 */
const tooLong = { errors: { name: ['The name is too long.'], cage: ['No such cage.'] } };
const bella = { id: 5, name: 'Bella', sex: 'doe' } as Breeder;
const { createBreeder, updateBreeder, updateMultipleBreeder } = BreederActions;
const create = () => createBreeder({ name: 'Bella' });
const update = () => updateBreeder({ id: 5, change: (newest) => ({ ...newest, name: 'Bella' }) });
const updateSeveral = () => updateMultipleBreeder({ breeders: [5], cage: 'B2' });

type Save = () => (dispatch: Dispatch) => Promise<Answer<unknown>>;
// The last column is the one alert expected, or undefined for none. It also decides which
// follow-up checks apply: only a text that begins with "Success" counts as saved. The fourth case
// shows that a body with `errors` is a refusal even under status 200.
test.each<[string, Save, number, object, string | undefined]>([
  ['a new breeder', create, 200, { breeder: bella }, 'Success: New Breeder Added Successfully'],
  ['an edited breeder', update, 200, bella, 'Success: Breeder Updated Successfully'],
  ['an ID that the form complains about itself', create, 422, taken, undefined],
  ['the same in an edit', update, 200, taken, undefined],
  ['an ID refused for several', updateSeveral, 422, taken, 'Failed: The ID 7 is taken.'],
  ['another refused field', update, 422, tooLong, 'Failed: The name is too long.'],
  ['a missing permission', create, 403, { message: 'No permission' }, 'Failed: No permission'],
  ['a broken server', update, 500, { message: 'Oops' }, 'Failed: Oops'],
])('%s is told once, and only what was saved counts', async (_case, save, status, body, told) => {
  answerWith(status, body);
  // The answer to an earlier "Save" was lost, and the list has been loaded since.
  void setBreedersList({ bucks: [], does: [bella] });
  // Earlier cases may have raised the count already, so the test compares with the value before
  // the save, and takes 0 if there is no review record yet.
  const counted = (await getReview())?.breeder.breederCount ?? 0;
  const cached = await getBreeder(5);
  const isSaved = told?.startsWith('Success') ?? false;

  const answer = await store.dispatch(save());
  expect(answer.data).toEqual(body);
  // An update shows its message from a timer of 0 ms, because of `closesFirst`. This timer is set
  // later and so fires after it; without the wait the alert would be missing.
  await new Promise((resolve) => setTimeout(resolve, 0));

  expect(alerts()).toEqual(told ? [told] : []);
  expect(store.getState().breederData).toEqual({
    isSaving: false,
    isProgress: false,
    error: isSaved ? '' : body,
  });
  // Only an accepted create raises the count, by one; an accepted update leaves it alone.
  expect((await getReview())?.breeder.breederCount ?? 0).toBe(counted + (isSaved && save === create ? 1 : 0));
  expect(await getBreeder(5)).toEqual(isSaved && save === update ? body : cached);
  // Bella, id 5, is in the list beforehand. A create that returns id 5 again must replace her
  // entry, not add a second one.
  expect(await getBreedersList()).toEqual({ bucks: [], does: [bella] });
});

// The promise has to reject here, unlike after a refusal, which resolves with the answer.
test('a save that fails keeps the form open, which hears of it', async () => {
  answerWith(null);
  await expect(store.dispatch(update())).rejects.toThrow('Network request failed');
  expect(store.getState().breederData).toMatchObject({ isSaving: false, error: 'Network request failed' });
});

const { deleteBreeder, deleteBreederMultiple, markAsButcheredStatus, markAsCulledStatus, markAsSoldStatus } =
  BreederActions;
/**
 * Takes the event's name first and returns the callback that records it, so the recorder can be
 * handed over before anything happens.
 */
type Log = (event: string) => () => void;
const status = (log: Log) => ({
  onProgress: log('progress'),
  onProgressCompleted: log('done'),
  // Called at once, since the reason is known only when the error arrives.
  onError: (reason?: string) => log(reason ? `error: ${reason}` : 'error')(),
});
const deletion = (log: Log) => ({ onSuccess: log('done'), onError: log('error') });
const undo = (newest: Breeder): ButcheringUndo => ({ breeders: [newest], butchered: 0 });
const refused = { status: false, error: 'Bella is sold already.' };

// The expected text lists the callbacks in the order they were heard. Deletions have no progress
// callback, so theirs holds a single event. The same refusal gives a bare "error" for culling but
// the server's sentence for selling, which sets `tellsReason`.
test.each([
  ['deleted', (log: Log) => deleteBreeder(5, deletion(log)), 200, { status: true }, 'done'],
  ['not deleted', (log: Log) => deleteBreeder(5, deletion(log)), 403, {}, 'error'],
  [
    'several not deleted',
    (log: Log) => deleteBreederMultiple({ breeders: [5] }, deletion(log)),
    422,
    taken,
    'error',
  ],
  ['culled', (log: Log) => markAsCulledStatus(5, true, status(log)), 200, {}, 'progress, done'],
  ['not culled', (log: Log) => markAsCulledStatus(5, true, status(log)), 422, refused, 'progress, error'],
  [
    'not sold',
    (log: Log) => markAsSoldStatus(5, { sold: false }, status(log)),
    422,
    refused,
    'progress, error: Bella is sold already.',
  ],
  [
    'a butchering not found',
    (log: Log) => markAsButcheredStatus(5, undo, status(log)),
    404,
    {},
    'progress, error',
  ],
  [
    'a butchering without network',
    (log: Log) => markAsButcheredStatus(5, undo, status(log)),
    null,
    {},
    'progress, error: Network request failed',
  ],
])('%s: the caller hears what became of it', async (_case, change, httpStatus, body, expected) => {
  answerWith(httpStatus, body);
  const events: string[] = [];
  await store.dispatch(change((event) => () => void events.push(event)));
  expect(events.join(', ')).toBe(expected);
  // Matters most for butchering, which switches the flag on itself and must switch it off after a
  // failure too.
  expect(store.getState().breederData.isProgress).toBe(false);
});

test('a sheet over the profile loads its breeder without emptying the profile', async () => {
  store.dispatch(BreederActions.dbFetchBreeder({ ...bella, sex: 'doe' }));
  answerWith(200, { ...bella, cage: 'B2' });
  const loading = store.dispatch(loadBreeder(5, { blank: false }));
  // Checked before the answer is awaited: the profile must still show Bella and no loading state.
  expect(store.getState().breederProfileData).toMatchObject({ title: 'Bella', isLoading: false });
  await loading;
  expect(store.getState().breederProfileData.breederProfile.cage).toBe('B2');

  answerWith(403, { message: 'No permission' });
  const blank = store.dispatch(BreederActions.breederFetch(6));
  // With `blank` the profile falls back to the placeholder, whose id is '', as soon as the load
  // starts.
  expect(store.getState().breederProfileData).toMatchObject({ breederProfile: { id: '' }, isLoading: true });
  await blank;
  expect(store.getState().breederProfileData.isLoading).toBe(false);
  // The 403 body has no id, so the load resolves but writes nothing to the cache.
  expect(await getBreeder(6)).toBeNull();
});

// An empty list is a valid answer and has to overwrite the cached litter 9; treating it as no data
// would bring that litter back.
test('the last litter that was deleted does not return from the cache', async () => {
  answerWith(200, { data: [{ id: 9 }] });
  await store.dispatch(BreederActions.breederLittersFetch(5, {}));
  answerWith(200, { data: [] });
  await store.dispatch(BreederActions.breederLittersFetch(5, {}));
  expect(await getBreederLitters(5)).toEqual([]);
  expect(store.getState().breederLittersData).toMatchObject({ litters: [], isLoading: false });
});
