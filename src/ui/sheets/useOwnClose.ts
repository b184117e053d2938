import { useRef } from 'react';

/**
 * The `close` of what a sheet holds. A form that was left while it was saved hears late that the server has it, and
 * must not close what the user has opened in the sheet since.
 */
export function useOwnClose(isOpen: boolean, close: () => void): () => void {
  const opening = useRef({ isOpen });
  if (opening.current.isOpen !== isOpen) opening.current = { isOpen };
  const own = opening.current;
  return () => {
    if (opening.current === own) close();
  };
}
