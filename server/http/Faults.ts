import type { ServerResponse } from 'node:http';

import { isRecord, number, text, type Json } from '../records/values';

/**
 * What the next matching requests get in place of their answer. `match` is a part of "METHOD path?query"; without
 * it every request matches. `times` says how many requests are hit: one when left out.
 */
export type Fault = {
  match?: string;
  times?: number;
  /** Answer with this status, with `body` as JSON or, when it is a text, as an HTML page. */
  status?: number;
  body?: unknown;
  /** Never answer. */
  hang?: boolean;
  /** Cut the connection. */
  drop?: boolean;
  /** Wait this many milliseconds, then answer as usual (or as the members above say). */
  delay?: number;
  /** Do the work, then lose the answer: the app must not do it twice. */
  loseAnswer?: boolean;
};

/** Faults on demand, so that tests can see how the app behaves when the server or the network misbehaves. */
export class Faults {
  private waiting: (Fault & { match: string; times: number })[] = [];

  add = (fault: Fault) =>
    void this.waiting.push({ ...fault, match: fault.match ?? '', times: fault.times ?? 1 });

  clear = () => void (this.waiting = []);

  take(request: string): Fault | undefined {
    const fault = this.waiting.find(({ match }) => request.includes(match));
    if (fault && --fault.times <= 0) this.waiting = this.waiting.filter((other) => other !== fault);
    return fault;
  }
}

export function readFault(body: Json): Fault {
  const { match, times, delay, status } = body;
  return {
    ...body,
    match: text(match),
    times: number(times) || 1,
    delay: number(delay),
    status: number(status) || undefined,
  };
}

/** Plays the fault out; false when the request should still get its usual answer. */
export async function playFault(fault: Fault, response: ServerResponse): Promise<boolean> {
  if (fault.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay));
  if (fault.hang) return true;
  if (fault.drop) {
    response.destroy();
    return true;
  }
  if (!fault.status) return false;
  const page = typeof fault.body === 'string';
  response.writeHead(fault.status, {
    'content-type': page ? 'text/html; charset=UTF-8' : 'application/json',
  });
  response.end(page ? fault.body : JSON.stringify(isRecord(fault.body) ? fault.body : {}));
  return true;
}
