/** Marks a navigation action that discards unsaved entries without a question. */
export const skipLeaveGuard = <Action extends object>(action: Action) => ({
  ...action,
  skipsLeaveGuard: true,
});
