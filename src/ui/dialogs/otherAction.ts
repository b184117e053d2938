import { ActionType } from '#/core/enums/recordActions';

const others: Readonly<Record<string, ActionType>> = {
  [ActionType.Archive]: ActionType.Delete,
  [ActionType.Cull]: ActionType.Delete,
  [ActionType.Delete]: ActionType.Archive,
};

/** The alternative that a question about an action offers. */
export const otherAction = (action: string): ActionType | undefined => others[action];
