const PRIMARY_FONT_COLOR = '#242424';
const SECONDARY_FONT_COLOR = '#979797';

/** The colours, fonts and touch feedback that every screen shares. */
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
  PRIMARY_GREEN: '#007944',
  NEWPRIMARY_COLOR: '#007944',
  STATUS_GREEN: '#007944',
  LEDGER_CATEGORY_COLOR: '#007843',
  BREEDER_COLOR: '#03c7f1',
  BUTCHER_COLOR: '#d42d15',
  CAGE_CARD_COLOR: '#3c8dbc',
  DIED_COLOR: '#dd4b39',
  WEIGHT_COLOR: '#f39c12',
  UNDO_COLOR: '#999',
  ARCHIVE_COLOR: '#317d5b',
  DELETE_HIGHLIGHT: '#d24e4d',
  EDIT_HIGHLIGHT: '#0073b7',

  // Sexes, and the colour schemes of a pedigree.
  BUCK: '#00a7d0',
  DOE: '#ca195a',
  DEFAULT_SEX_BACKGROUND: '#9599a4',
  NEW_BUCK_COLOR: '#0aa7d0',
  NEW_DOE_COLOR: '#d81a61',
  BUCK1COLOR: '#008fb8',
  DOE1COLOR: '#d81a61',
  BUCK2COLOR: '#57B2CC',
  DOE2COLOR: '#F3A8C6',
  BUCK3COLOR: '#86d7ee',
  DOE3COLOR: '#ffdbe9',
  BUCK4COLOR: '#03985d',
  DOE4COLOR: '#cb5b28',

  // Text, lines and backgrounds.
  PRIMARY_FONT_COLOR,
  SECONDARY_FONT_COLOR,
  SECONDARY_FONT_COLOR_NEW: '#8a8a8a',
  FONT_NEW_COLOR: '#3d3d3d',
  BLACK_COLOR: '#000',
  WHITE_COLOR: '#fff',
  DIVIDER_COLOR: '#dddddd',
  NEW_DIVIDER_COLOR: '#c6c6c8',
  BORDERCOLOR: '#465156',
  NEW_BACKGROUND_COLOR: '#f2f2f7',
  THUMBCOLOR: '#f1f1f1',

  // Text fields: "light" stands on a dark background, "dark" on a light one.
  TEXT_INUPT_LIGHT_TINT: '#ffffffBF',
  TEXT_INUPT_LIGHT_TEXT: '#ffffffE6',
  TEXT_INUPT_DARK_TINT: SECONDARY_FONT_COLOR,
  TEXT_INUPT_DARK_TEXT: PRIMARY_FONT_COLOR,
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
