import { createContext } from 'react';

/** The part of a chart, from left to right, that is in sight or may soon be. */
export const SeenPart = createContext({ from: 0, to: Infinity });
