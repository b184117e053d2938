import { ActionType } from '#/core/enums/recordActions';

const others: Readonly<Record<string, ActionType>> = {
  [ActionType.Archive]: ActionType.Delete,
  [ActionType.Cull]: ActionType.Delete,
  [ActionType.Delete]: ActionType.Archive,
};

/** What a question offers besides the action that it asks about. */
export const otherAction = (action: string): ActionType | undefined => others[action];
