/** A browser draws these by itself, without a library to run before the first screen. */
export const Svg = 'svg';
export const G = 'g';
export const Path = 'path';
export const Circle = 'circle';
