import type { CSSProperties } from 'react';

/**
 * What the browser's navigators stand in: plain elements, laid out like a View, which would bring its touch handling,
 * measuring and styles into every start.
 */
const view: CSSProperties = { display: 'flex', flexDirection: 'column', zIndex: 0 };

/** Takes the room that is left. */
export const page: CSSProperties = { ...view, position: 'relative', flex: '1 1 0%', minHeight: 0 };

/** One screen above another. */
export const layer: CSSProperties = { ...view, position: 'absolute', inset: 0 };
/** Keeps its size: a list without a height would take all of its rows for visible, and draw thousands of them. */
export const coveredLayer: CSSProperties = { ...layer, visibility: 'hidden' };
