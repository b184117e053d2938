import { timeZone } from '#/core/dates/timeZone';
import { AppEventBus, EventSubscription } from '#/core/events';
import { invalidateAll } from '#/core/invalidateAll';
import { apiBaseUri } from '#/platform/buildSettings';
import { markHeader, platformFetch } from '#/platform/http';

import { type Answer } from './Answer';
import { type CachedCheck, halfAMinuteAgo } from './CachedCheck';
import { errorData, failSilently } from './failures';
import { formBody, type FormFields } from './formBody';
import { getHeaders } from './getHeaders';
import { noteRequestTime } from './networkSpeed';
import { isOfFarm, ensureOwnFarm, ownFarmCheck } from './ownFarmCheck';
import { checkRequest, parseHtml, parseJSON, withCrashAlert } from './reading';
import { countServerChange } from './serverChanges';
import { isSessionExpired } from './SessionExpired';
import { toAccountFormat } from './toAccountFormat';
import { wasOfflineAlertShown } from './wasOfflineAlertShown';

export const timeOut = 70_000;
/** For a large herd's list on a weak network. Phones can't tell whether an answer is still arriving. */
const longTimeOut = 600_000;

export type Request = {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** The complete address. */
  address: string;
  /** Sent as JSON. */
  body?: object | null;
  /** Sent as a multipart form, in place of `body`. */
  form?: FormFields;
  /** The request changes records, although it is a GET. */
  isChange?: boolean;
  /** The kind of record at this address, such as "litter". The alert after a 404 names it. */
  record?: string;
  /** The answer may be long. */
  isLong?: boolean;
  /** The request waits for this check, besides the farm's, which every request for a farm's records needs. */
  check?: CachedCheck | null;
  /** Where the server learns the device's time zone. */
  zone?: 'address' | 'body';
  /** `data` becomes the body beside whether the server accepted. */
  withStatus?: boolean;
  /** A page is an answer, not a failure. */
  allowsPage?: boolean;
  /** Whether the report of an error page names the address and the sent body. */
  isReported?: boolean;
};

type RequestOptions = {
  /** The request runs in the background, so no alert tells of a lost network or a missing record. */
  isBackground?: boolean;
  /** The user has pressed a button for it, and is told of each lost connection. Views tell only of the first. */
  isUserAction?: boolean;
  /** Only the number of the record is known, as from a cage card: it may be of another farm. */
  isOnlyIdKnown?: boolean;
  /** The `mark` of the answer that the device has. If the server's answer is the same, it comes without data. */
  knownMark?: string;
};

let requestOptions: RequestOptions = {};

/** Sets options for the requests that begin while `ask` runs, up to its first `await`. */
export function withRequestOptions<T>(own: RequestOptions, ask: () => T): T {
  requestOptions = own;
  try {
    return ask();
  } finally {
    requestOptions = {};
  }
}

/** For a function that sends again after an `await`: the options that are set now. */
export const currentRequestOptions = () => requestOptions;

const underWay = new Set<AbortController>();
let waiting: (() => void)[] = [];

/** Resolves when no request is under way. Background requests wait for this, so that those of the user go first. */
export async function untilNetworkIdle(): Promise<void> {
  while (underWay.size > 0) await new Promise<void>((resolve) => waiting.push(resolve));
}

/** Aborts all requests without an alert, because an answer for one account must not be stored for the next one. */
export function giveUpRequests(): void {
  const requests = [...underWay];
  underWay.clear();
  for (const request of requests) request.abort();
  ownFarmCheck.invalidate();
}

/**
 * Sends one request. Resolves with whatever the server answered, refusals included. Rejects when there is no usable
 * answer or the session has ended, and tells the user.
 */
export async function send<T>(request: Request): Promise<Answer<T>> {
  const { method, form, withStatus, isReported, isChange = method !== 'GET' } = request;
  const { isBackground = false, isUserAction = isChange, isOnlyIdKnown, knownMark } = requestOptions;
  const cancellation = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  underWay.add(cancellation);
  try {
    const ofFarm = isOfFarm(request.address);
    // The farm comes last, because a record that lands on another farm is hard to find again.
    const failure =
      (await request.check?.ensure()) ||
      (ofFarm && (await ensureOwnFarm(isUserAction ? halfAMinuteAgo() : undefined)));
    if (failure) return isBackground ? failure : withCrashAlert<T>(failure);
    if (!underWay.has(cancellation)) throw new Error('Given up');
    timer = setTimeout(() => cancellation.abort(), request.isLong ? longTimeOut : timeOut);
    const address = request.zone === 'address' ? withZone(request.address) : request.address;
    const json = jsonOf(request);
    const { body, type } = form ? await formBody(form) : { body: json, type: 'application/json' };
    const headers = await getHeaders();
    if (method !== 'GET') headers['Content-Type'] = type;
    const init = { method, headers, body, signal: cancellation.signal };
    const sentAt = Date.now();
    let response = await platformFetch(address, init, knownMark);
    noteRequestTime(Date.now() - sentAt);
    if (ofFarm && response.status === 404) {
      // Another device may have switched the farm after the check, while the record is on this device's farm. So the
      // farm is checked again, and the request repeated.
      const lost = await ensureOwnFarm(sentAt);
      if (lost) return isBackground ? lost : withCrashAlert<T>(lost);
      if (ownFarmCheck.freshAt >= sentAt) response = await platformFetch(address, init, knownMark);
    }
    const checked = checkRequest(response, { record: request.record, isBackground, isOnlyIdKnown });
    if (request.record && response.status === 404) {
      // The screen that offered the change still shows the record, so it has to reload.
      if (isChange) invalidateAll();
      else countServerChange();
    }
    const sent = isReported ? [json ?? JSON.stringify(form), request.address] : [];
    const data = request.allowsPage
      ? await parseHtml(checked, withStatus)
      : await parseJSON(checked, withStatus, ...sent);
    if (!underWay.has(cancellation)) throw new Error('Given up');
    if (response.ok) AppEventBus.publish(EventSubscription.ServerAnswered);
    const mark = response.headers.get(markHeader) ?? undefined;
    const answer = { status: response.status, ok: response.ok, data: data as T | null, mark };
    return isBackground ? answer : withCrashAlert(answer);
  } catch (error) {
    if (!underWay.has(cancellation)) throw error;
    if (isBackground) return failSilently(error);
    // Other servers, such as the image host, know nothing of our session.
    if (isSessionExpired(error) && request.address.startsWith(apiBaseUri)) {
      AppEventBus.publish(EventSubscription.SessionEnded);
    }
    return await errorData(error, !isUserAction && (await wasOfflineAlertShown()));
  } finally {
    clearTimeout(timer);
    underWay.delete(cancellation);
    if (underWay.size === 0) {
      waiting.forEach((goOn) => goOn());
      waiting = [];
    }
    // Also when the answer was lost: the server may have done it.
    if (isChange) countServerChange();
  }
}

const withZone = (address: string) => `${address}${address.includes('?') ? '&' : '?'}timezone:${timeZone()}`;

const jsonOf = ({ body, zone }: Request): string | undefined =>
  JSON.stringify(body && zone === 'body' ? { ...body, timezone: timeZone() } : body, toAccountFormat);
