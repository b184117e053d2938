import type { Answer } from './Answer';

/** null after a success, or the server's answer when it was down. */
type Failure = Answer<never> | null;

/** Milliseconds after which a request without an answer is sent again: a weak network may have lost it. */
const patience = 10_000;

export function askTwice<Result>(ask: () => Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const again = setTimeout(() => void ask().then(resolve, reject), patience);
    void ask()
      .then(resolve, reject)
      .finally(() => clearTimeout(again));
  });
}

/** Milliseconds. A check that takes no longer than this may run again before each save. */
const quick = 700;

/** A save trusts a check that has succeeded since then, because a new one would make it wait. */
export const halfAMinuteAgo = () => Date.now() - 30_000;

/** A check of what other devices of the account may change at any time. Its success counts only for a while. */
export class SharedFact {
  private answeredAt = -Infinity;
  private asking: Promise<Failure> | undefined;
  private begunAt = 0;
  /** How long the last answer took. */
  private time = 0;

  constructor(private readonly question: () => Promise<Failure>) {}

  /** Whether the check has succeeded since this moment. A success in the future means that the clock was set back. */
  isKnownSince = (moment: number) => this.answeredAt >= moment && this.answeredAt <= Date.now();

  /** Counts as a successful check, because another answer of the server has just proved the same. */
  confirm = () => void (this.answeredAt = Date.now());

  /** The next caller has to check again. A check that is under way doesn't count any more. */
  forget = () => {
    this.asking = undefined;
    this.answeredAt = -Infinity;
  };

  /** Resolves when no check is under way. */
  untilAnswered = async () => void (await this.asking?.catch(() => null));

  /** Makes a save check again on a fast network, where that takes hardly any time. */
  forgetIfQuick = () => this.time < quick && this.forget();

  /** Runs the check, or joins the one under way. */
  ask = (): Promise<Failure> => {
    if (this.asking) return this.asking;
    const begun = (this.begunAt = Date.now());
    const isLast = () => this.asking === started;
    const started = askTwice(this.question)
      .then((failure) => {
        this.time = Date.now() - begun;
        // Counts from its beginning: the answer may miss what others change after that.
        if (!failure && isLast()) this.answeredAt = begun;
        return failure;
      })
      .finally(() => isLast() && (this.asking = undefined));
    return (this.asking = started);
  };

  /** Runs the check, unless it has succeeded since this moment. */
  async askUnlessKnown(since: number): Promise<Failure> {
    if (this.isKnownSince(since)) return null;
    // A check that began earlier may miss a change since then.
    if (this.begunAt < since) this.asking = undefined;
    const failure = await this.ask();
    // Each caller gets an object of its own, because `keepQuiet` marks it.
    return failure && { ...failure };
  }
}
