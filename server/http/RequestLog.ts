import { isRecord, type Json } from '../records/values';

export type LoggedRequest = {
  method: string;
  /** The path after "/server/". */
  path: string;
  query: Record<string, string>;
  body: Json;
  at: number;
  /** 0 until answered. */
  status: number;
};

const secret = /password|token|code/i;

/** The requests since the start, for tests that count them. Passwords and tokens are left out. */
export class RequestLog {
  readonly requests: LoggedRequest[] = [];

  add(method: string, path: string, query: URLSearchParams, body: Json): LoggedRequest {
    const entry = {
      method,
      path,
      query: Object.fromEntries(query),
      body: masked(body),
      at: Date.now(),
      status: 0,
    };
    this.requests.push(entry);
    if (this.requests.length > 5000) this.requests.shift();
    return entry;
  }

  clear = () => void this.requests.splice(0);
}

const masked = (body: Json): Json =>
  Object.fromEntries(
    Object.entries(body).map(([key, value]) => [
      key,
      secret.test(key) && !isRecord(value) ? '***' : typeof value === 'string' ? value.slice(0, 2000) : value,
    ]),
  );
