import { platformFetch, signInCookie } from '#/platform/http';

import { halfAMinuteAgo } from './CachedCheck';
import { errorData, sendError } from './failures';
import { type FormFields } from './formBody';
import { getHeaders } from './getHeaders';
import { isOfFarm, ensureOwnFarm } from './ownFarmCheck';
import { queryStringBuilder } from './queryStringBuilder';
import { checkRequest, parseHtml, parseJSON } from './reading';
import { send, timeOut, type Request } from './send';

export type SignInAnswer = {
  /** The server's cookie, "name=value". */
  accessToken: string;
  success?: boolean;
  error?: string;
  emailError?: string | string[];
  passwordError?: string | string[];
};

/**
 * The app's HTTP client by its plain verbs: complete addresses in, the parsed body out (null after a 404).
 * Services that must tell done from refused use `#/core/requests/endpoints`.
 */
export const ApiService = {
  getRequest: <T>(address: string) => data<T>({ method: 'GET', address, zone: 'address' }),

  async postRequest<T>(address: string, body: object | null, withStatus = false): Promise<T | null> {
    if (body === undefined) throw new TypeError('A POST needs a body, or null.');
    return data<T>({ method: 'POST', address, body, zone: 'body', withStatus, isReported: true });
  },

  async putRequest<T>(address: string, body: object, withStatus = false): Promise<T | null> {
    if (!body) throw new TypeError('A PUT needs an object.');
    return data<T>({ method: 'PUT', address, body, zone: 'body', withStatus, isReported: true });
  },

  deleteRequest: <T>(address: string, withStatus = false) =>
    data<T>({ method: 'DELETE', address, withStatus }),

  deleteRequestMulatiple: <T>(address: string, body: object, withStatus = false) =>
    data<T>({ method: 'DELETE', address, body, withStatus }),

  postFile: <T>(address: string, form: FormFields, withStatus = false) =>
    data<T>({ method: 'POST', address, form, withStatus, isReported: true }),

  postRequestWithHtml: <T>(address: string, body: object | null) =>
    data<T | string>({ method: 'POST', address, body, allowsPage: true }),

  /** The plain text of an answer; nothing when it didn't come. */
  async getRequestString(address: string): Promise<string | undefined> {
    try {
      if (isOfFarm(address) && (await ensureOwnFarm(halfAMinuteAgo()))) return undefined;
      return await (await platformFetch(address)).text();
    } catch (error) {
      console.warn('The text could not be fetched.', error);
      return undefined;
    }
  },

  /** Signs in. The caller tells the user what went wrong, with the server's messages or the rejection. */
  async authUserRequest(address: string, body: object): Promise<SignInAnswer> {
    const headers = { ...(await getHeaders()), 'Content-Type': 'application/json' };
    const cancellation = new AbortController();
    const timer = setTimeout(() => cancellation.abort(), timeOut);
    try {
      const init = { method: 'POST', headers, body: JSON.stringify(body), signal: cancellation.signal };
      const answer = await platformFetch(address, init);
      const { success, message, email, password } = JSON.parse(await answer.text());
      const [accessToken] = signInCookie(answer)?.split(';') ?? [];
      if (!accessToken) throw new Error('The server sent no sign-in cookie.');
      return { accessToken, success, error: message, emailError: email, passwordError: password };
    } finally {
      clearTimeout(timer);
    }
  },

  getHeaders,
  queryStringBuilder,
  checkRequest,
  parseJSON,
  parseHtml,
  errorData,
  sendError,
};

async function data<T>(request: Request): Promise<T | null> {
  return (await send<T>(request)).data;
}
