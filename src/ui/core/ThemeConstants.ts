import { palette } from './palette';

/** The fonts, touch feedback and colours under the names that the designs give them. Code says `palette` for a colour. */
export const ThemeConstants = {
  TOUCHABLE_ACTIVE_OPACITY: 0.65,

  // Slices of the report pie chart, largest first.
  RANDOM_COLORS: [
    '#d42d15',
    '#007944',
    '#a2a0cc',
    '#03c7f1',
    '#dddddd',
    '#3c8dbc',
    '#317d5b',
    '#f39c12',
    '#d42d15',
    '#007944',
    '#f39c12',
    '#03c7f1',
    '#dddddd',
    '#3c8dbc',
    '#317d5b',
  ],

  // What happens to a record, and the state it leaves behind.
  PRIMARY_GREEN: palette.primary,
  NEWPRIMARY_COLOR: palette.primary,
  STATUS_GREEN: palette.primary,
  LEDGER_CATEGORY_COLOR: palette.band,
  BREEDER_COLOR: palette.info,
  BUTCHER_COLOR: palette.loss,
  CAGE_CARD_COLOR: palette.cageCard,
  DIED_COLOR: palette.danger,
  WEIGHT_COLOR: palette.warning,
  UNDO_COLOR: palette.undone,
  ARCHIVE_COLOR: palette.archived,
  DELETE_HIGHLIGHT: palette.remove,
  EDIT_HIGHLIGHT: palette.edit,

  // Sexes, and the colour schemes of a pedigree.
  BUCK: palette.buck,
  DOE: palette.doe,
  DEFAULT_SEX_BACKGROUND: palette.unsexed,
  NEW_BUCK_COLOR: palette.buckBright,
  NEW_DOE_COLOR: palette.doeBright,
  BUCK1COLOR: palette.buckDeep,
  DOE1COLOR: palette.doeBright,
  BUCK2COLOR: '#57B2CC',
  DOE2COLOR: '#F3A8C6',
  BUCK3COLOR: '#86d7ee',
  DOE3COLOR: '#ffdbe9',
  BUCK4COLOR: palette.accent,
  DOE4COLOR: '#cb5b28',

  // Text, lines and backgrounds.
  PRIMARY_FONT_COLOR: palette.text,
  SECONDARY_FONT_COLOR: palette.fainter,
  SECONDARY_FONT_COLOR_NEW: palette.faint,
  FONT_NEW_COLOR: palette.softText,
  BLACK_COLOR: palette.black,
  WHITE_COLOR: palette.white,
  DIVIDER_COLOR: palette.line,
  NEW_DIVIDER_COLOR: palette.firmLine,
  BORDERCOLOR: palette.slate,
  NEW_BACKGROUND_COLOR: palette.ground,
  THUMBCOLOR: '#f1f1f1',

  // Text fields: "light" stands on a dark background, "dark" on a light one.
  TEXT_INUPT_LIGHT_TINT: '#ffffffBF',
  TEXT_INUPT_LIGHT_TEXT: '#ffffffE6',
  TEXT_INUPT_DARK_TINT: palette.fainter,
  TEXT_INUPT_DARK_TEXT: palette.text,
  TEXT_INPUT_ERROR: '#ff0000',

  // Font families, by the names under which `fontFiles` loads them.
  HELVETICA_NORMAL: 'HelveticaLTStd-Roman',
  HELVETICA_BOLD: 'HelveticaLTStd-Bold',
  HELVETICA_LIGHT: 'HelveticaLTStd-Light',
  SF_PRO_DISPLAY: 'SFProDisplay-Regular',
  SF_PRO_DISPLAY_MEDIUM: 'SFProDisplay-Medium',
  SF_PRO_DISPLAY_SEMIBOLD: 'SFProDisplay-Semibold',
  SF_PRO_DISPLAY_BOLD: 'SFProDisplay-Bold',
  ROBOTO_REGULAR: 'Roboto-Regular',
  ROBOTO_BLACK: 'Roboto-Black',
} as const;
