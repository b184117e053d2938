import { deviceStorage } from '#/core/storage/deviceStorage';
import { AppReviewAlert } from './AppReviewAlert';
import { getReview, setIsReviewPopshow } from './reviewState';
import { setReview, type ReviewKind } from './setReview';

const show = jest.spyOn(AppReviewAlert, 'show').mockImplementation(() => {});

/** Adds records on a day of August, and tells how often the user was asked so far. */
async function add(day: number, ...kinds: ReviewKind[]) {
  jest.setSystemTime(new Date(2026, 7, day, 9));
  kinds.forEach(setReview);
  await getReview();
  await jest.advanceTimersByTimeAsync(1);
  return show.mock.calls.length;
}

beforeEach(async () => {
  jest.useFakeTimers();
  show.mockClear();
  await deviceStorage.clear();
});
afterEach(() => jest.useRealTimers());

test('each kind asks once, on the third day after another kind asked at the earliest', async () => {
  expect(await add(1, 'breeder', 'breeder')).toBe(0);
  expect(await add(1, 'breeder')).toBe(1);
  expect(await add(1, 'breeder')).toBe(1);
  expect(await add(3, 'litter', 'litter', 'litter')).toBe(1);
  expect(await add(4, 'breeder')).toBe(2);
  expect(await add(6, 'breed')).toBe(2);
  expect(await add(7, 'litter')).toBe(3);
  expect(await add(31, 'breeder', 'litter', 'breed')).toBe(3);
  expect(await getReview()).toMatchObject({ breeder: { breederCount: 6 }, litter: { litterCount: 5 } });
});

test('a kit made into a breeder asks at once; after a rating nothing is counted', async () => {
  await setIsReviewPopshow(true);
  expect(await getReview()).toBeNull();
  expect(await add(1, 'breed')).toBe(1);
  await setIsReviewPopshow(true);
  const rated = await getReview();
  expect(await add(20, 'breeder', 'breeder', 'breeder')).toBe(1);
  expect(await getReview()).toEqual(rated);
});
