/** Marks what the user does to the screens on purpose: it throws entries away without a question. */
export const meant = <Action extends object>(action: Action) => ({ ...action, isMeant: true });
