import type { Answer } from './Answer';

/** Nothing, or what the server answered when it was down. */
type Failure = Answer<never> | null;

/** A question that a weak line has swallowed must not hold up all that waits for it: after this time it is sent again. */
const patience = 10_000;

export function askTwice<Result>(ask: () => Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const again = setTimeout(() => void ask().then(resolve, reject), patience);
    void ask()
      .then(resolve, reject)
      .finally(() => clearTimeout(again));
  });
}

/** For milliseconds like these nobody minds another answer before the one that is awaited. */
const quick = 700;

/** A save believes in answers since then: asking once more would make it wait for another answer. */
export const halfAMinuteAgo = () => Date.now() - 30_000;

/** What other devices of the account may change at any time, so that the server's answer holds only for a while. */
export class SharedFact {
  private answeredAt = -Infinity;
  private asking: Promise<Failure> | undefined;
  /** How long the last answer took. */
  private time = 0;

  constructor(private readonly question: () => Promise<Failure>) {}

  /** Whether the server has answered after this moment. A clock may have been set back since. */
  isKnownSince = (moment: number) => this.answeredAt > moment && this.answeredAt <= Date.now();

  /** The server has just said so in another way. */
  confirm = () => void (this.answeredAt = Date.now());

  /** Whoever needs it next asks, and an answer that is still on its way doesn't count. */
  forget = () => {
    this.asking = undefined;
    this.answeredAt = -Infinity;
  };

  /** Resolves when no question is on its way any more. */
  untilAnswered = async () => void (await this.asking?.catch(() => null));

  /** On a quick line a save can afford to ask once more. */
  forgetIfQuick = () => this.time < quick && this.forget();

  /** Asks the server, or joins who is asking. */
  ask = (): Promise<Failure> => {
    if (this.asking) return this.asking;
    const begun = Date.now();
    const isLast = () => this.asking === asking;
    const asking = askTwice(this.question)
      .then((failure) => {
        this.time = Date.now() - begun;
        if (!failure && isLast()) this.confirm();
        return failure;
      })
      .finally(() => isLast() && (this.asking = undefined));
    return (this.asking = asking);
  };

  /** Asks, unless the server has answered after this moment. */
  askUnlessKnown = async (since: number): Promise<Failure> => (this.isKnownSince(since) ? null : this.ask());
}
