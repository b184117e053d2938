import { halfAMinuteAgo, SharedFact } from './SharedFact';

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
  const fact = new SharedFact(question);
  await fact.ask();
  clock.mockReturnValue(pressedAt * 1000);
  fact.forgetIfQuick();
  await fact.askUnlessKnown(halfAMinuteAgo());
  expect(question).toHaveBeenCalledTimes(isAsked ? 2 : 1);
});

test('an answer that was under way when it was doubted counts for nothing', async () => {
  const answers: (() => void)[] = [];
  const fact = new SharedFact(() => new Promise((resolve) => answers.push(() => resolve(null))));
  const before = Date.now() - 1;
  const early = fact.ask();
  fact.forget();
  const late = fact.ask();
  answers[0]?.();
  await early;
  expect(fact.isKnownSince(before)).toBe(false);
  answers[1]?.();
  await late;
  expect(fact.isKnownSince(before)).toBe(true);
});
