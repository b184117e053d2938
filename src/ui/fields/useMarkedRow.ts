import { useRef, useState } from 'react';

type KeyEvent = {
  nativeEvent: { key: string };
  preventDefault: () => void;
  stopPropagation: () => void;
};

type MarkedRowRules = {
  start?: number;
  onPick: (index: number) => void;
  /** Leave it out for a list in a window, which closes at Escape by itself. */
  onClose?: () => void;
};

/** Makes an open list work by keyboard: arrows move the mark, Enter takes the marked row, Escape closes. */
export function useMarkedRow(count: number, { start = -1, onPick, onClose }: MarkedRowRules) {
  const [marked, setMarked] = useState(start);
  const hasClosed = useRef(false);

  function onKeyDown(event: KeyEvent) {
    const { key } = event.nativeEvent;
    if (count === 0) return;
    if (key === 'ArrowDown') setMarked(Math.min(marked + 1, count - 1));
    else if (key === 'ArrowUp') setMarked(Math.max(marked - 1, 0));
    else if (key === 'Enter' && marked >= 0) onPick(marked);
    else if (key === 'Escape' && onClose) {
      hasClosed.current = true;
      onClose();
    } else return;
    event.preventDefault();
  }

  /** The key that closed the list must not close the sheet around it as well. */
  function onKeyUp(event: KeyEvent) {
    if (hasClosed.current) event.stopPropagation();
    hasClosed.current = false;
  }

  return { marked, setMarked, keys: { onKeyDown, onKeyUp } };
}
