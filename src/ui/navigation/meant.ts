/** Marks a navigation action that discards unsaved entries without a question. */
export const meant = <Action extends object>(action: Action) => ({ ...action, isMeant: true });
