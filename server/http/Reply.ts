/** An answer that is more than JSON with status 200. */
export class Reply {
  constructor(
    readonly status: number,
    readonly body: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

/** Refused input, as the app's forms expect it: field → messages. */
export function refused(errors: Record<string, string | string[]>): Reply {
  const lists = Object.entries(errors).map(([field, texts]) => [field, [texts].flat()] as const);
  return new Reply(422, { status: false, message: lists[0]?.[1][0], errors: Object.fromEntries(lists) });
}

export const notFound = () => new Reply(404, { message: 'Not found' });

export function html(page: string, status = 200): Reply {
  return new Reply(status, page, { 'content-type': 'text/html; charset=UTF-8' });
}
