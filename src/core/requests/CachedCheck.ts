import type { Answer } from './Answer';

/** null after a success, or the server's answer when it was down. */
type Failure = Answer<never> | null;

/** Milliseconds after which a request without an answer is sent again: a weak network may have lost it. */
const patience = 10_000;

/** Resolves with the first answer. Once the request was sent again, only the second one can fail. */
export function resendIfSlow<Result>(ask: () => Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    let isResent = false;
    const again = setTimeout(() => {
      isResent = true;
      void ask().then(resolve, reject);
    }, patience);
    void ask()
      .then(resolve, (error) => isResent || reject(error))
      .finally(() => clearTimeout(again));
  });
}

/** A save trusts a check that has succeeded since then, because a new one would make it wait. */
export const halfAMinuteAgo = () => Date.now() - 30_000;

/** A check of what other devices of the account may change at any time. Its success counts only for a while. */
export class CachedCheck {
  private freshAt = -Infinity;
  private running: Promise<Failure> | undefined;
  private begunAt = 0;

  constructor(private readonly check: () => Promise<Failure>) {}

  /** Whether the check has succeeded since this moment. A success in the future means that the clock was set back. */
  isFreshSince = (moment: number) => this.freshAt >= moment && this.freshAt <= Date.now();

  /** Counts as a check that began at this moment and succeeded, because another request has proved the same. */
  markFresh = (begun: number) => void (this.freshAt = begun);

  /** The next caller has to check again. A check that is under way doesn't count any more. */
  invalidate = () => {
    this.running = undefined;
    this.freshAt = -Infinity;
  };

  /** Resolves when no check is under way. */
  untilSettled = async () => void (await this.running?.catch(() => null));

  /** Runs the check, or joins the one under way. */
  run = (): Promise<Failure> => {
    if (this.running) return this.running;
    this.begunAt = Date.now();
    const isLast = () => this.running === started;
    const started = resendIfSlow(this.check)
      .then((failure) => {
        // Counts from its beginning: the answer may miss what others change after that.
        if (!failure && isLast()) this.freshAt = this.begunAt;
        return failure;
      })
      .finally(() => isLast() && (this.running = undefined));
    return (this.running = started);
  };

  /** Runs the check, unless it has succeeded since this moment. */
  async runIfStale(since: number): Promise<Failure> {
    if (this.isFreshSince(since)) return null;
    // A check that began earlier may miss a change since then.
    if (this.begunAt < since) this.running = undefined;
    const failure = await this.run();
    // Each caller gets an object of its own, because `suppressAlert` marks it.
    return failure && { ...failure };
  }
}
