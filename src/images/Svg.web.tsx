/** A browser draws these by itself. The library would be a fifth of the work before the first screen. */
export const Svg = 'svg';
export const G = 'g';
export const Path = 'path';
export const Circle = 'circle';
