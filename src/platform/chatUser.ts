/** Whose chats follow; null when nobody is signed in. */
let user: { email: string; id: string } | null = null;

export const chatUser = () => user;

/** Who asks: their next chat carries the name and goes on with their own conversation. */
export function setChatUser(email: string, id: string): void {
  user = { email, id };
}

/** Nobody is signed in: the next chat is a stranger's. */
export function forgetChatUser(): void {
  user = null;
}
