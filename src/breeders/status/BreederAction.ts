/** The status changes that are asked about. */
export type StatusAction =
  'Delete' | 'Archive' | 'Unarchive' | 'Cull' | 'Uncull' | 'Died' | 'Undo Died' | 'Undo Butcher' | 'Unsold';

/** A sale has a form of its own. */
export type BreederAction = StatusAction | 'Sold';
