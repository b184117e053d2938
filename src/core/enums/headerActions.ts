export const LeftActionType = {
  back: 'Back',
  menu: 'Menu',
  cancel: 'Cancel',
  close: 'Close',
  none: 'None',
} as const;
export type LeftActionType = (typeof LeftActionType)[keyof typeof LeftActionType];

/** `calender` names an icon, the others are labels. */
export const RightActionType = {
  done: 'Done',
  save: 'Save',
  sort: 'Sort',
  calender: 'calendar-alt',
  filter: 'Filter',
  menu: 'Menu',
  newMenu: 'NewMenu',
  archive: 'Archive',
  notification: 'Notification',
  check: 'Check',
  reset: 'Reset',
  apply: 'Apply',
  next: 'Next',
  progress: 'Progress',
  print: 'Print',
  none: 'None',
  download: 'Download',
} as const;
export type RightActionType = (typeof RightActionType)[keyof typeof RightActionType];
