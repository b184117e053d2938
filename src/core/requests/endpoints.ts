import { apiBaseUri } from '#/platform/buildSettings';

import { formatsCheck } from '#/core/settings/formats';
import { type FormFields } from './formBody';
import { queryStringBuilder, type Query } from './queryStringBuilder';
import { send } from './send';
import { hasDayOrWeight } from './toAccountFormat';

export { path } from './path';

/**
 * The requests from which services are made. Addresses are relative to the server's root, with ids put in
 * by `path`. Each resolves with the server's answer, refusals included (ask `isRefused`), and rejects when
 * the request failed; the user has then been told.
 */
export const get = <T>(address: string, query?: Query) =>
  send<T>({ method: 'GET', address: apiBaseUri + address + queryStringBuilder(query), zone: 'address' });

/** Gets one record. `record` is its kind, such as "litter", for the message when it doesn't exist any more. */
export const getRecord = <T>(record: string, address: string) =>
  send<T>({ method: 'GET', address: apiBaseUri + address, zone: 'address', record });

/** A GET with a longer time limit, for lists of the whole rabbitry. */
export const getLong = <T>(address: string) =>
  send<T>({ method: 'GET', address: apiBaseUri + address, zone: 'address', isLong: true });

/** For the few changes that the server wants as a GET. */
export const getToChange = <T>(address: string, record?: string) =>
  send<T>({ method: 'GET', address: apiBaseUri + address, zone: 'address', isChange: true, record });

/** What a body needs. Days and weights are sent in the account's format and unit, so these are checked first. */
const withBody = (body: object | null) =>
  ({ body, zone: 'body', isReported: true, check: hasDayOrWeight(body) ? formatsCheck : null }) as const;

/** For `record`, see `getRecord`. */
export const post = <T>(address: string, body: object | null, record?: string) =>
  send<T>({ method: 'POST', address: apiBaseUri + address, record, ...withBody(body) });

/** A POST whose answer may be a piece of a page; the time zone stays out of its body. */
export const postHtml = <T>(address: string, body: object | null) =>
  send<T | string>({ method: 'POST', address: apiBaseUri + address, body, allowsPage: true });

/** A GET whose answer may be a piece of a page. */
export const getHtml = <T>(address: string) =>
  send<T | string>({ method: 'GET', address: apiBaseUri + address, zone: 'address', allowsPage: true });

export const put = <T>(address: string, body: object) =>
  send<T>({ method: 'PUT', address: apiBaseUri + address, ...withBody(body) });

export const del = <T>(address: string, body?: object) =>
  send<T>({ method: 'DELETE', address: apiBaseUri + address, body });

/** Deletes one record. For `record`, see `getRecord`. */
export const delRecord = <T>(record: string, address: string) =>
  send<T>({ method: 'DELETE', address: apiBaseUri + address, record });

export const postForm = <T>(address: string, form: FormFields) =>
  send<T>({ method: 'POST', address: apiBaseUri + address, form, isReported: true });
