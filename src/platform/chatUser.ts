/** The user of the next chat; null when nobody is signed in. */
let user: { email: string; id: string } | null = null;

export const chatUser = () => user;

/** The user's next chat carries their address, and continues their own conversation. */
export function setChatUser(email: string, id: string): void {
  user = { email, id };
}

/** Call it after a sign-out: the next chat is anonymous. */
export function forgetChatUser(): void {
  user = null;
}
