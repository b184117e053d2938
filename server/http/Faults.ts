import type { ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';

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

type PlannedFault = Fault & { match: string; times: number; ended: AbortSignal };

/** Faults on demand, so that tests can see how the app behaves when the server or the network misbehaves. */
export class Faults {
  private waiting: PlannedFault[] = [];

  /** Returns a function that ends the fault, and lets delayed requests go on at once. */
  add = (fault: Fault) => {
    const end = new AbortController();
    const planned = { ...fault, match: fault.match ?? '', times: fault.times ?? 1, ended: end.signal };
    this.waiting.push(planned);
    return () => {
      this.waiting = this.waiting.filter((other) => other !== planned);
      end.abort();
    };
  };

  clear = () => void (this.waiting = []);

  take(request: string): PlannedFault | undefined {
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
export async function playFault(fault: PlannedFault, response: ServerResponse): Promise<boolean> {
  if (fault.delay) await pause(fault.delay, undefined, { signal: fault.ended }).catch(() => {});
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
