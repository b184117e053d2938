/** Frames of pedigree cards: `Border1` is the outer line, `Border1Inner` the inner one. The card sets the colours. */
export const Border1 = { borderBottomWidth: 2, borderLeftWidth: 2, borderRightWidth: 2 } as const;
export const Border1Inner = { borderTopWidth: 7 } as const;

export const Border2 = { borderWidth: 3 } as const;
export const Border2Inner = { borderWidth: 2, margin: 4 } as const;

export const Border3 = { borderWidth: 2, borderStyle: 'dashed', borderRadius: 6 } as const;
export const Border3Inner = { borderWidth: 3, margin: 4, borderStyle: 'dashed', borderRadius: 5 } as const;

export const Border4 = { borderWidth: 0 } as const;
export const Border4Inner = { borderWidth: 0, borderTopWidth: 6 } as const;
