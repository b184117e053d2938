import { CachedCheck, halfAMinuteAgo, resendIfSlow } from './CachedCheck';

// The first check runs at second 100, and "Save" is pressed at this one.
test.each<[string, number, number]>([
  ['a check of the last half minute will do', 125, 1],
  ['later it runs again', 135, 2],
  ['a clock that was set back keeps no old check', 40, 2],
])('%s', async (_case, pressedAt, runs) => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(100_000);
  const check = jest.fn(async () => null);
  const cached = new CachedCheck(check);
  await cached.ensure();
  clock.mockReturnValue(pressedAt * 1000);
  await cached.ensure(halfAMinuteAgo());
  expect(check).toHaveBeenCalledTimes(runs);
});

test('a check that was under way when it was invalidated counts for nothing', async () => {
  const answers: (() => void)[] = [];
  const cached = new CachedCheck(() => new Promise((resolve) => answers.push(() => resolve(null))));
  const early = cached.ensure();
  cached.invalidate();
  const late = cached.ensure();
  answers[0]?.();
  await early;
  expect(cached.freshAt).toBe(-Infinity);
  answers[1]?.();
  await late;
  expect(cached.freshAt).toBeGreaterThan(0);
});

test('a request that was lost does not fail the one that was sent in its place', async () => {
  jest.useFakeTimers();
  let lose = (_: Error) => {};
  let answer = (_: string) => {};
  const ask = jest
    .fn()
    .mockReturnValueOnce(new Promise((_, reject) => (lose = reject)))
    .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const asked = resendIfSlow(ask);
  jest.advanceTimersByTime(10_000);
  jest.useRealTimers();
  lose(new Error('Network request failed'));
  await Promise.resolve();
  answer('here');
  expect(await asked).toBe('here');
});
