import { useMemo, useState } from 'react';

import { BreederService } from '#/api/breeders/BreederService';
import { getPadigree, setPadigree } from '#/api/LocalCache';
import type { PedigreeEntry, PedigreeTree } from '#/api/pedigrees/PedigreeTree';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { useUpToDate } from '#/core/hooks/useUpToDate';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import type { PedigreeSubject } from './PedigreeSubject';
import { withEntry } from './withEntry';

/** An ancestor is named where its own pedigree is looked at, in place of the subject's. */
type PedigreeKey = Pick<PedigreeSubject, 'id' | 'isKit'> & { ancestorId?: number };

export type Pedigree = ReturnType<typeof usePedigree>;

const pedigreeSource: RecordSource<PedigreeKey, PedigreeTree> = {
  async read({ id, isKit, ancestorId }) {
    const tree = ancestorId === undefined ? await getPadigree(id) : null;
    // A breeder and a kit may have the same id.
    return Boolean(tree?.g1?.kit) === isKit ? tree : null;
  },
  ask({ id, isKit, ancestorId }) {
    const generations = Number(GlobalSettings.PedigreeSettings.generations) || 4;
    const query = `?generations=${generations}${ancestorId === undefined ? '' : `&pedigree_id=${ancestorId}`}`;
    return isKit
      ? BreederService.getPedigreesByLitter(id, query)
      : BreederService.getPedigreesByBreeder(id, query);
  },
  recordOf: (tree) => tree,
  // An ancestor's tree must not pass for the subject's at the next visit.
  write: (tree, { id, ancestorId }) => (ancestorId === undefined ? setPadigree(tree, id) : undefined),
};

/** The tree of a subject: the device's copy, then the server's, and again after each change. */
export function usePedigree({ id, isKit, isTab, breederProfile, afterSave }: PedigreeSubject) {
  const [ancestorId, setAncestorId] = useState<number>();
  const [preview, setPreview] = useState<PedigreeTree | null>(null);
  const [isReloading, setReloading] = useState(false);
  const key = useMemo(() => ({ id, isKit, ancestorId }), [id, isKit, ancestorId]);
  const { record, isLoading, isAsking, hasFailed, reload, reloadIfStale, change } = useCachedRecord(
    pedigreeSource,
    key,
  );
  useUpToDate(reloadIfStale, breederProfile);
  if (isReloading && !isAsking) setReloading(false);

  /** Asks for the whole tree again. Until it has come, what is out of date is not offered for a change. */
  function getPedigrees() {
    setReloading(true);
    reload();
  }

  return {
    tree: preview ?? record,
    isLoading: isLoading || isReloading,
    hasFailed,
    getPedigrees,
    /** The same after a change of the tree, which a screen's opener hears of. The profile around a tab shows none of it. */
    reloadPedigree() {
      getPedigrees();
      if (!isTab) afterSave?.();
    },
    /** Shows what the server has accepted for one entry. */
    changeEntry: (entry: PedigreeEntry) => change((tree) => withEntry(tree, entry)),

    /** The first card is an ancestor of the subject, with its own ancestors. */
    isOfAncestor: ancestorId !== undefined,
    viewAncestor: (entry: PedigreeEntry) => setAncestorId(entry.id),

    /** An imported tree that nobody has saved yet; null goes back to the subject's own. */
    isPreview: preview !== null,
    setPreview,
  };
}
