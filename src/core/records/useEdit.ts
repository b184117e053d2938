import { useState } from 'react';

import { sameJson } from '#/core/sameJson';
import { applyEdit } from './applyEdit';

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
    /** Whether `fill` may still change it. */
    isUntouched: (name: keyof Entries) => sameJson(edit.from[name], edit.to[name]),
    /** Writes what the user has entered or chosen. */
    change: (members: Partial<Entries>) =>
      setEdit((before) => ({ ...before, to: { ...before.to, ...members } })),
    /** Takes over what the device or the server knows; what the user has touched stays. */
    fill: (members: Partial<Entries>) =>
      setEdit((before) => {
        const from = { ...before.from, ...members };
        return { from, to: applyEdit(from, before) };
      }),
  };
}
