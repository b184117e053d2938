/** The server no longer knows who is signed in. */
export class SessionExpired extends Error {
  constructor(readonly response: Response) {
    super('Current Session Expired. Login Again..');
  }
}

export function isSessionExpired(error: unknown): error is SessionExpired {
  return error instanceof SessionExpired;
}
