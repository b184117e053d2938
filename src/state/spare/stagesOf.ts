import { ActionTypes, type ActionName } from '#/state/ActionTypes';

type Irregular = 'FETCH_SCHEDULE_TASKS' | 'FETCH_BREEDER_ITEM_WITHOUTLOAD';

/** A request that the store hears of when it begins, when it is answered, and when it fails. */
export type RequestName =
  Irregular | { [Name in ActionName]: `${Name}_FAIL` extends ActionName ? Name : never }[ActionName];

const irregular: Record<Irregular, [ActionName, ActionName]> = {
  FETCH_SCHEDULE_TASKS: ['FETCH_SCHEDULE_TASK_SUCCESS', 'FETCH_SCHEDULE_TASK_FAIL'],
  FETCH_BREEDER_ITEM_WITHOUTLOAD: [
    'FETCH_BREEDER_ITEM_SUCCESS_WITHOUTLOAD',
    'FETCH_BREEDER_ITEM_FAIL_WITHOUTLOAD',
  ],
};

/** The action types of a request. */
export function stagesOf(name: RequestName) {
  const [answered, failed] = Object.hasOwn(irregular, name)
    ? irregular[name as Irregular]
    : [`${name}_SUCCESS` as ActionName, `${name}_FAIL` as ActionName];
  return { begun: ActionTypes[name], answered: ActionTypes[answered], failed: ActionTypes[failed] };
}
