/** What the server answered: its HTTP status beside the parsed body. */
export type Answer<T> = {
  /** The HTTP status. */
  status: number;
  /** Whether the status lies in 200 to 299. */
  ok: boolean;
  /** null after a 404, and when the body is neither JSON nor awaited HTML. */
  data: T | null;
  /** By which the answer is known when it comes again. Only lists that are fetched for later have one. */
  mark?: string;
};

/** An accepted answer, for what is known without asking the server. */
export const accepted = <T>(data: T): Answer<T> => ({ status: 200, ok: true, data });
