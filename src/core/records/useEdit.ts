import { useState } from 'react';

import { layOver } from './layOver';

/** The entries of a form, and what the user has done to them. */
export function useEdit<Entries extends object>(initial: () => Entries) {
  const [edit, setEdit] = useState(() => {
    const from = initial();
    return { from, to: from };
  });
  return {
    /** What the form shows. */
    entries: edit.to,
    edit,
    /** Writes what the user has entered or chosen. */
    change: (members: Partial<Entries>) =>
      setEdit((before) => ({ ...before, to: { ...before.to, ...members } })),
    /** Takes over what the device or the server knows; what the user has touched stays. */
    fill: (members: Partial<Entries>) =>
      setEdit((before) => {
        const from = { ...before.from, ...members };
        return { from, to: layOver(from, before) };
      }),
  };
}
