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
  /** When the last check that succeeded began: its answer may miss what others have changed after that. */
  freshAt = -Infinity;
  private running: Promise<Failure> | undefined;
  private begunAt = 0;
  private changes = 0;

  constructor(public check: () => Promise<Failure>) {}

  /** The next caller has to check again. A check that is under way doesn't count any more. */
  invalidate = () => {
    this.running = undefined;
    this.freshAt = -Infinity;
  };

  /** Runs what may change the answer at any moment, even if its own is lost. No check from before or meanwhile counts. */
  async whileChanging<Result>(change: () => Promise<Result>): Promise<Result> {
    this.changes += 1;
    this.invalidate();
    try {
      return await change();
    } finally {
      this.changes -= 1;
      this.invalidate();
    }
  }

  /** Resolves when no check is under way. */
  untilSettled = async () => void (await this.running?.catch(() => null));

  /** Resolves when a check that began after this moment has succeeded, or with the server's answer if it was down. */
  async ensure(since = halfAMinuteAgo()): Promise<Failure> {
    // A success in the future means that the clock was set back.
    if (this.freshAt >= since && this.freshAt <= Date.now()) return null;
    if (!this.running || this.begunAt < since) {
      this.begunAt = Date.now();
      this.running = resendIfSlow(this.check);
    }
    const { running, begunAt } = this;
    try {
      const failure = await running;
      if (!failure && !this.changes && running === this.running) this.freshAt = begunAt;
      // Each caller gets an object of its own, because `suppressAlert` marks it.
      return failure && { ...failure };
    } finally {
      if (running === this.running) this.running = undefined;
    }
  }
}
