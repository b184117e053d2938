import { useEffect, useRef } from 'react';

/** Whether the form is closed by now, for an answer that comes late. */
export function useIsUnmounted() {
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    return () => void (isLeft.current = true);
  }, []);
  return isLeft;
}
