import { useState } from 'react';

/**
 * The text that a field shows. If the server sends another text while the user is in a field that they haven't
 * changed, it shows only when they leave the field.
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
      // Holds on to the text that the user saw, because another one may arrive before the next render.
      if (isUntouched) setHeld({ text: shown });
    },
    leave: () => setInUse(false),
    type: (typed: string) => isUntouched && setHeld({ text: typed }),
  };
}
