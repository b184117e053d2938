import { useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import type { ImageRef } from '#/api/images/ImageRef';
import type { PedigreeEntry, PedigreeTree } from '#/api/pedigrees/PedigreeTree';
import { savePedigreeEntry } from '#/api/pedigrees/savePedigreeEntry';
import { checkFigures } from '#/core/figures/checkFigures';
import { useSave } from '#/core/hooks/useSave';
import { useUnsaved } from '#/core/hooks/useUnsaved';
import { weightKind } from '#/core/weights/weightKind';
import { uploadPhotos } from '#/ui/photos/uploadPhotos';
import { changeFrom, draftOf, type EntryChange, entryBody } from './EntryDraft';
import { levelItems } from './PedigreeLevelItem';

type Options = {
  tree: PedigreeTree;
  /** The entry to begin with. */
  pedigree: PedigreeEntry;
  onSave: (saved: PedigreeEntry) => void;
};

/** Where the walk goes after a save: on, back, or nowhere. */
type Step = 1 | -1 | 0;

export type EntryEditor = ReturnType<typeof useEntryEditor>;

/** Walks through the entries of a pedigree and changes them. What was typed waits at its entry until it is saved. */
export function useEntryEditor({ tree, pedigree, onSave }: Options) {
  const [wanted, show] = useState(pedigree.level);
  const [changes, setChanges] = useState<Record<string, EntryChange | undefined>>({});
  /** What had been entered of an entry before a breeder was picked for it. */
  const [unpicked, setUnpicked] = useState<Record<string, { change?: EntryChange } | undefined>>({});
  const [isImporting, setImporting] = useState(false);
  // The save of one entry leaves the others as they are.
  useUnsaved(Object.values(changes).some(Boolean));

  const items = levelItems(tree, pedigree);
  const position = Math.max(
    0,
    items.findIndex(({ entry }) => entry.level === wanted),
  );
  const item = items[position] ?? { title: '', entry: pedigree };
  const { level } = item.entry;
  const changed = changes[level];
  const draft = draftOf(item.entry, changed);
  /** The subject itself is never filled from another breeder. */
  const isSubject = level === 'me';
  const isLinked = isImporting && !isSubject;

  const { save, isSaving, isUploading } = useSave<Step, PedigreeEntry & { message?: string }, ImageRef[]>({
    check: () => !draft.weighed || checkFigures(weightKind(draft.weighed.unit), draft.weighed.text),
    upload: draft.photo && (() => uploadPhotos('breeders', [draft.photo])),
    uploadFailure: 'Failed to save pedigree',
    request: (_step, [picture] = []) =>
      savePedigreeEntry(item.entry, (newest) => entryBody(draftOf(newest, changed), { isLinked, picture })),
    isAccepted: (saved) => Boolean(saved?.id) && !saved?.message,
    refusal: 'Recored Failed to Update.',
    after(saved, step) {
      if (!saved) return;
      // What was typed since then is not saved yet.
      setChanges((now) => (now[level] === changed ? { ...now, [level]: undefined } : now));
      setUnpicked((now) => ({ ...now, [level]: undefined }));
      onSave({ ...saved, level });
      walk(step);
    },
  });

  /** Whoever has gone to another entry while this one was saved stays there: they may be typing. */
  const walk = (step: Step) =>
    show((now) => (now === wanted ? (items[position + step]?.entry.level ?? level) : now));
  const neighbour = (step: Step, fallback: string) => {
    const next = items[position + step];
    return next && (next.entry.name || fallback);
  };

  return {
    items,
    item,
    draft,
    isSubject,
    change: (members: EntryChange) =>
      setChanges((now) => ({ ...now, [level]: { ...now[level], ...members } })),
    /** Fills the entry from a breeder; "None" takes that back. */
    pick(breeder: Breeder | null) {
      const { change } = unpicked[level] ?? { change: changed };
      setUnpicked((now) => ({ ...now, [level]: { change } }));
      setChanges((now) => ({ ...now, [level]: { ...change, ...changeFrom(breeder) } }));
    },
    isImporting: isLinked,
    setImporting,
    isSaving,
    isUploading,
    save: () => void save(0),
    /** Something was typed at an entry that is out of sight by now, and isn't saved yet. */
    isMoreUnsaved: Object.entries(changes).some(([place, change]) => change && place !== level),

    /** The names of the entries beside this one; none at either end of the walk. */
    previous: neighbour(-1, 'Previous'),
    next: neighbour(1, 'Next'),
    /** Saves what was changed, and goes on when the server has it. */
    leave: (step: Step) => (changed ? void save(step) : walk(step)),
    /** Goes to any entry and saves nothing. */
    show: (place: string) => show(place),
  };
}
