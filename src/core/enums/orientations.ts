export const OrientationTypes = {
  Landscape: 'LANDSCAPE',
  Portrait: 'PORTRAIT',
  Unknown: 'UNKNOWN',
  PortraitUpSidedown: 'PORTRAITUPSIDEDOWN',
} as const;
export type OrientationTypes = (typeof OrientationTypes)[keyof typeof OrientationTypes];
