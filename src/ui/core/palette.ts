/** The colours of the app, named for what they say. `ThemeConstants` lists them under the names that the designs use. */
export const palette = {
  primary: '#007944',
  accent: '#03985d',
  // The band below a header, which holds its search or its tabs.
  band: '#007843',

  white: '#fff',
  black: '#000',
  text: '#242424',
  softText: '#3d3d3d',
  // The lightest grey that can be read on each of our grounds.
  muted: '#6b6b6b',
  // For what is seen, not read: icons and the hint of a search.
  faint: '#8a8a8a',
  // Only where the designs draw a text or an icon so.
  fainter: '#979797',
  slate: '#465156',
  ground: '#f2f2f7',
  line: '#dddddd',
  firmLine: '#c6c6c8',

  danger: '#dd4b39',
  loss: '#d42d15',
  warning: '#f39c12',
  info: '#03c7f1',
  edit: '#0073b7',
  link: '#0073b7',
  remove: '#d24e4d',
  archived: '#317d5b',
  undone: '#999',
  cageCard: '#3c8dbc',

  buck: '#00a7d0',
  buckBright: '#0aa7d0',
  buckDeep: '#008fb8',
  doe: '#ca195a',
  doeBright: '#d81a61',
  unsexed: '#9599a4',
} as const;
