import { useState } from 'react';

/**
 * The text of a field to which the server may still bring another one. No text changes under the user's hands: what
 * arrives for an untouched field while they are in it shows when they leave it.
 */
export function useSteadyText(text: string | undefined, isUntouched: boolean) {
  const [isInUse, setInUse] = useState(false);
  const [held, setHeld] = useState<{ text?: string } | null>(null);
  const isHeld = isInUse && isUntouched;
  if (isHeld !== (held !== null)) setHeld(isHeld ? { text } : null);
  const shown = isHeld && held ? held.text : text;
  return {
    text: shown,
    enter() {
      setInUse(true);
      // What the user saw when they came: another text may arrive before the next drawing.
      if (isUntouched) setHeld({ text: shown });
    },
    leave: () => setInUse(false),
    type: (typed: string) => isUntouched && setHeld({ text: typed }),
  };
}
