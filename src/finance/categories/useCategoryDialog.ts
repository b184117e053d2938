import { useState } from 'react';

import type { LedgerCategory } from '#/api/finance/LedgerCategory';
import { LedgerCategoryService } from '#/api/finance/LedgerCategoryService';
import { useSave } from '#/core/hooks/useSave';
import { applyEdit } from '#/core/records/applyEdit';
import type { Edit } from '#/core/records/Edit';
import { findListed } from '#/core/records/findListed';
import { readModifyWrite } from '#/core/records/readModifyWrite';

type Texts = { name: string; description: string };

const categories = {
  ask: () => LedgerCategoryService.getLedgerCategories(),
  pageOf: (data: LedgerCategory[]) => ({ data }),
};

const saveCategory = (id: LedgerCategory['id'], edit: Edit<Texts>) =>
  readModifyWrite(
    {
      record: `ledger category ${id}`,
      ask: () => findListed(id, categories, [undefined]),
      send: LedgerCategoryService.updateCategory,
    },
    ({ name, description }) => ({ id, ...applyEdit({ name, description: description ?? '' }, edit) }),
  );

const nothing = { id: null as number | null, name: '', description: '' };

/** What is entered for a new category, or for one that is changed. */
export function useCategoryDialog(onSaved: () => void) {
  const [isOpen, setOpen] = useState(false);
  const [entry, setEntry] = useState(nothing);
  const [before, setBefore] = useState(nothing);
  const [isNameMissing, setNameMissing] = useState(false);
  const isBlank = !entry.name.trim();

  function reset() {
    setOpen(false);
    setEntry(nothing);
    setNameMissing(false);
  }

  const { save, isSaving } = useSave<void, LedgerCategory>({
    check() {
      setNameMissing(isBlank);
      return !isBlank;
    },
    request() {
      const { id, ...texts } = entry;
      return id === null
        ? LedgerCategoryService.addNewCategory(texts)
        : saveCategory(id, { from: { name: before.name, description: before.description }, to: texts });
    },
    after() {
      reset();
      onSaved();
    },
  });

  return {
    ...entry,
    isOpen,
    isEditing: entry.id !== null,
    isSaving,
    nameError: isNameMissing && isBlank ? 'The name field is required.' : undefined,
    setName(name: string) {
      setEntry({ ...entry, name });
      setNameMissing(!name.trim());
    },
    setDescription: (description: string) => setEntry({ ...entry, description }),
    open: () => setOpen(true),
    edit({ id, name, description }: LedgerCategory) {
      const known = { id, name, description: description ?? '' };
      setEntry(known);
      setBefore(known);
      setNameMissing(false);
      setOpen(true);
    },
    /**
     * The entries of a new category stay when the dialog is closed. Those of an edit don't: they would show up in the
     * dialog for a new one.
     */
    hide: () => (entry.id === null ? setOpen(false) : reset()),
    cancel: reset,
    save: () => void save(),
  };
}
