declare module 'react-dom' {
  /** Draws what the work sets before it returns. */
  export function flushSync(work: () => void): void;
}
