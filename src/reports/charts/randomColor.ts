import { isLight } from './isLight';

const part = () =>
  Math.floor(256 * Math.random())
    .toString(16)
    .padStart(2, '0');

/** Any colour that shows on white, each as likely as the others. */
export function randomColor() {
  let color: string;
  do color = `#${part()}${part()}${part()}`;
  while (isLight(color));
  return color;
}
