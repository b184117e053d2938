const part = () =>
  Math.floor(256 * Math.random())
    .toString(16)
    .padStart(2, '0');

/** Any colour, each as likely as the others. */
export const randomColor = () => `#${part()}${part()}${part()}`;
