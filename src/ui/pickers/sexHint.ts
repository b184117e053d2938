/** A rabbit that was added by its name alone is neither a buck nor a doe yet. */
export const sexHint = (isBuck: boolean, rows: readonly unknown[]) =>
  rows.length === 0 && `${isBuck ? 'Bucks' : 'Does'} appear here once their sex is entered`;
