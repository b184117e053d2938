/** What the server answered: its HTTP status beside the parsed body. */
export type Answer<T> = {
  status: number;
  /** Whether the status lies in 200 to 299. */
  ok: boolean;
  /** null after a 404, and when the body is neither JSON nor awaited HTML. */
  data: T | null;
  /** A digest of the body, to recognise the same answer later. Only `askIfChanged` gets one, and only in browsers. */
  mark?: string;
};

/** An accepted answer, for what is known without asking the server. */
export const accepted = <T>(data: T): Answer<T> => ({ status: 200, ok: true, data });

/** A refusal by the app itself. Its message is shown like one of the server's. */
export const refused = (status: number, message: string): Answer<never> => ({
  status,
  ok: false,
  data: { message } as never,
});
