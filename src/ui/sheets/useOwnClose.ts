import { useRef } from 'react';

/**
 * Gives a sheet's content a `close` that works only until the sheet is closed. A form that the user left while it was
 * being saved gets its answer late, and must not close what is open in the sheet by then.
 */
export function useOwnClose(isOpen: boolean, close: () => void): () => void {
  const opening = useRef({ isOpen });
  if (opening.current.isOpen !== isOpen) opening.current = { isOpen };
  const own = opening.current;
  return () => {
    if (opening.current === own) close();
  };
}
