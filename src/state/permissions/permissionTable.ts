import type { ActionName } from '#/state/ActionTypes';

/** Setter, action type and flag of each permission. */
export const permissionTable = [
  ['hideFinanceView', 'HIDE_FINANCE_VIEW', 'hideFinance'],
  ['hideBreederEdit', 'HIDE_BREEDER_EDIT', 'hideBreederEdit'],
  ['rabbitViewPermission', 'RABBIT_VIEW', 'rabbitView'],
  ['rabbitEditPermission', 'RABBIT_EDIT', 'rabbitEdit'],
  ['rabbitDeletePermission', 'RABBIT_DELETE', 'rabbitDelete'],
  ['healthViewPermission', 'HEALTH_VIEW', 'healthView'],
  ['healthEditPermission', 'HEALTH_EDIT', 'healthEdit'],
  ['healthDeletePermission', 'HEALTH_DELETE', 'healthDelete'],
  ['reportViewPermission', 'REPORT_VIEW', 'reportView'],
  ['attachmentViewPermission', 'ATTACHMENT_VIEW', 'attachmentView'],
  ['attachmentEditPermission', 'ATTACHMENT_EDIT', 'attachmentEdit'],
  ['attachmentDeletePermission', 'ATTACHMENT_DELETE', 'attachmentDelete'],
  ['financeViewPermission', 'FINANCE_VIEW', 'financeView'],
  ['financeEditPermission', 'FINANCE_EDIT', 'financeEdit'],
  ['financeDeletePermission', 'FINANCE_DELETE', 'financeDelete'],
  ['scheduleViewPermission', 'SCHEDULE_VIEW', 'scheduleView'],
  ['scheduleEditPermission', 'SCHEDULE_EDIT', 'scheduleEdit'],
  ['scheduleDeletePermission', 'SCHEDULE_DELETE', 'scheduleDelete'],
  ['cagecardViewPermission', 'CAGECARD_VIEW', 'cageCardView'],
  ['cagecardEditPermission', 'CAGECARD_EDIT', 'cageCardEdit'],
  ['cagecardDeletePermission', 'CAGECARD_DELETE', 'cageCardDelete'],
] as const satisfies readonly (readonly [string, ActionName, string])[];

type Row = (typeof permissionTable)[number];
export type PermissionSetter = Row[0];

/** What the signed-in user may see, change and delete. */
export type PermissionFlags = Record<Row[2], boolean>;
