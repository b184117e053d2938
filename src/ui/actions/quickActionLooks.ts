/*
 * Holds the icons, names and colours of the floating button and of the items in its dial.
 * `QuickActionButton` looks up the first table by its `actiontype`, `SpeedDial` the second by the
 * type of each item. Both are full records, so a new enum member does not pass the type check
 * until it has an entry here, and the lookups need no fallback.
 */
import { QuickActionItemType, QuickActionType } from '#/core/enums/buttons';
import { palette } from '#/ui/core/palette';

/** The floating button, by what it is for. Its name is for screen readers. */
export const quickActionLooks: Record<QuickActionType, { icon: string; name: string }> = {
  [QuickActionType.Add]: { icon: 'plus', name: 'Add' },
  [QuickActionType.Edit]: { icon: 'pencil-alt', name: 'Edit' },
  [QuickActionType.Print]: { icon: 'print', name: 'Print' },
  [QuickActionType.Eye]: { icon: 'eye', name: 'View' },
  [QuickActionType.ClearDone]: { icon: 'check-square', name: 'Clear done' },
};

/**
 * One colour fills both the pill and the disc of an item, and the label on it is white, so it has
 * to be dark enough to read. Archive and Unarchive look the same, as do Cull and Uncull: there
 * only the text tells which one it is.
 */
export const quickItemLooks: Record<QuickActionItemType, { icon: string; color: string }> = {
  [QuickActionItemType.Add]: { icon: 'plus', color: '#1691ab' },
  [QuickActionItemType.Archive]: { icon: 'archive', color: palette.archived },
  [QuickActionItemType.Unarchive]: { icon: 'archive', color: palette.archived },
  [QuickActionItemType.Birth]: { icon: 'birthday-cake', color: '#00af64' },
  [QuickActionItemType.Breed]: { icon: 'venus-mars', color: '#03c7ef' },
  [QuickActionItemType.Butcher]: { icon: 'utensils', color: '#e15442' },
  [QuickActionItemType.UndoButcher]: { icon: 'undo', color: '#e15442' },
  [QuickActionItemType.CopyData]: { icon: 'file-alt', color: '#a8a8a8' },
  [QuickActionItemType.CopyDataPedigree]: { icon: 'copy', color: '#a8a8a8' },
  [QuickActionItemType.Cull]: { icon: 'cut', color: '#dd8d0f' },
  [QuickActionItemType.Uncull]: { icon: 'cut', color: '#dd8d0f' },
  [QuickActionItemType.Delete]: { icon: 'trash-alt', color: palette.remove },
  [QuickActionItemType.Edit]: { icon: 'pencil-alt', color: palette.edit },
  [QuickActionItemType.EvansImport]: { icon: 'upload', color: '#00c0ef' },
  [QuickActionItemType.ImportLink]: { icon: 'link', color: '#00a65a' },
  [QuickActionItemType.Link]: { icon: 'external-link-alt', color: '#00a65a' },
  [QuickActionItemType.Pdf]: { icon: 'file-pdf', color: '#3c8dbc' },
  [QuickActionItemType.Weigh]: { icon: 'balance-scale', color: '#f5a60f' },
  [QuickActionItemType.Income]: { icon: 'dollar-sign', color: palette.primary },
  [QuickActionItemType.Expenses]: { icon: 'shopping-cart', color: palette.remove },
  [QuickActionItemType.Print]: { icon: 'print', color: palette.primary },
  [QuickActionItemType.Eye]: { icon: 'eye', color: '#02aeda' },
};
