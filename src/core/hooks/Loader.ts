/** Loads what a component shows, and keeps in mind which question that answers. */
export abstract class Loader<State, Question> {
  abstract state: State;
  protected asked: { name: string; question: Question } | undefined;
  private listener: () => void = () => {};

  /** Asks a question. Its name tells it from others. */
  abstract start: (name: string, question: Question) => void;

  subscribe = (listener: () => void) => {
    this.listener = listener;
    return () => {
      this.listener = () => {};
    };
  };

  /** Whether the state belongs to the question of this name. */
  answers = (name: string) => this.asked?.name === name;

  protected show(state: State) {
    this.state = state;
    this.listener();
  }
}
