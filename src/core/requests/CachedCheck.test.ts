import { halfAMinuteAgo, CachedCheck } from './CachedCheck';

// The first answer takes `seconds`, and comes at second 100. "Save" is pressed at second `pressedAt`.
test.each<[string, number, number, boolean]>([
  ['on a slow line an answer of the last half minute will do', 1, 125, false],
  ['later it is asked again', 1, 135, true],
  ['a clock that was set back keeps no old answer', 1, 40, true],
  ['a quick line can afford to ask again', 0.1, 105, true],
])('%s', async (_case, seconds, pressedAt, isAsked) => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue((100 - seconds) * 1000);
  const question = jest.fn(async () => {
    clock.mockReturnValue(100_000);
    return null;
  });
  const fact = new CachedCheck(question);
  await fact.run();
  clock.mockReturnValue(pressedAt * 1000);
  fact.invalidateIfFast();
  await fact.runIfStale(halfAMinuteAgo());
  expect(question).toHaveBeenCalledTimes(isAsked ? 2 : 1);
});

test('an answer that was under way when it was doubted counts for nothing', async () => {
  const answers: (() => void)[] = [];
  const fact = new CachedCheck(() => new Promise((resolve) => answers.push(() => resolve(null))));
  const before = Date.now() - 1;
  const early = fact.run();
  fact.invalidate();
  const late = fact.run();
  answers[0]?.();
  await early;
  expect(fact.isFreshSince(before)).toBe(false);
  answers[1]?.();
  await late;
  expect(fact.isFreshSince(before)).toBe(true);
});
