/** A shake opens the chat, and a browser can't be shaken. */
export const SupportChatWindow = () => null;

export function configureChat(): void {}

export function openSupportChat(): void {}
