import { AppEventBus, EventSubscription } from '#/core/events';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { serverChanges } from '#/core/requests/serverChanges';

let lastRun = 0;

/** Loads what a component shows, and keeps in mind which question that answers. */
export abstract class Loader<State extends { hasFailed: boolean }, Question> {
  abstract state: State;
  protected asked: { name: string; question: Question } | undefined;
  private listener: () => void = () => {};
  private changesKnown = 0;
  /** The latest request of each question, unless a change has followed it. */
  private latest = new Map<string, number>();

  /** Asks a question. Its name tells it from others. */
  abstract start: (name: string, question: Question) => void;

  subscribe = (listener: () => void) => {
    this.listener = listener;
    // What was loaded holds its days in the former date format.
    const rewriting = AppEventBus.subscribe(EventSubscription.DateFormatEvent, () => {
      if (this.asked) this.start(this.asked.name, this.asked.question);
    });
    return () => {
      this.listener = () => {};
      rewriting.remove();
    };
  };

  /** Whether the state belongs to the question of this name. */
  answers = (name: string) => this.asked?.name === name;

  /** Asks again without a word, if the last request failed or the server's records may have changed since. */
  reloadOutdated = async () => {
    if (this.isOutdated() && (await NetworkStatus.isConnected()) !== false && this.isOutdated())
      this.askAgain();
  };

  protected abstract askAgain(): void;

  /** Gives a request of the question its number. */
  protected beginRun(name: string): number {
    this.latest.set(name, ++lastRun);
    return lastRun;
  }

  /** To be called with each change of what is shown: the answer to a request under way may not know of it. */
  protected overtakeRun() {
    if (this.asked) this.latest.delete(this.asked.name);
  }

  /** Whether the answer to a request may be older than what is shown and kept. */
  protected isOvertaken = (name: string, runId: number) => this.latest.get(name) !== runId;

  /** To be called with each request. */
  protected noteRequest() {
    this.changesKnown = serverChanges();
  }

  protected show(state: State) {
    this.state = state;
    this.listener();
  }

  private isOutdated() {
    return this.asked !== undefined && (this.state.hasFailed || this.changesKnown !== serverChanges());
  }
}
