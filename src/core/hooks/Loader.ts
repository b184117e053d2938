import { AppEventBus, EventSubscription } from '#/core/events';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { serverChanges } from '#/core/requests/serverChanges';

let lastRun = 0;

/** Loads what a component shows. The question says what, such as an id or a search; its name is its JSON text. */
export abstract class Loader<State extends { hasFailed: boolean }, Question> {
  abstract state: State;
  protected asked: { name: string; question: Question } | undefined;
  private listener: () => void = () => {};
  private changesKnown = 0;
  /** The number of each question's latest request, by the question's name. `overtakeRun` removes it. */
  private latest = new Map<string, number>();

  abstract start: (name: string, question: Question) => void;

  subscribe = (listener: () => void) => {
    this.listener = listener;
    // The loaded data still has its days in the old date format.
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

  /** Loads again in the background, if the last request failed or the server's records may have changed since. */
  reloadIfStale = async () => {
    if (this.isOutdated() && (await NetworkStatus.isConnected()) !== false && this.isOutdated())
      this.askAgain();
  };

  protected abstract askAgain(): void;

  /** Numbers a request. `isOvertaken` needs the number. */
  protected beginRun(name: string): number {
    this.latest.set(name, ++lastRun);
    return lastRun;
  }

  /** Call it with each change of what is shown: the answer to a request under way may not include the change. */
  protected overtakeRun() {
    if (this.asked) this.latest.delete(this.asked.name);
  }

  /** Whether the answer to a request may be older than what is shown and stored. */
  protected isOvertaken = (name: string, runId: number) => this.latest.get(name) !== runId;

  /** Call it with each request, so that `reloadIfStale` knows which changes came later. */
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
