import { useEffect, useEffectEvent, useState } from 'react';

import type { LedgerCategoryChoice } from '#/api/finance/LedgerCategory';
import type { LedgerEntry } from '#/api/finance/LedgerEntry';
import { LedgerService } from '#/api/finance/LedgerService';
import { LitterService } from '#/api/litters/LitterService';
import { changeLedgers } from '#/api/LocalCache';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { withChangedRow } from '#/core/hooks/pagedRows';
import { readDay } from '#/core/dates/Day';
import { checkFigures } from '#/core/figures/checkFigures';
import { readFigure } from '#/core/figures/readFigure';
import { useSave } from '#/core/hooks/useSave';
import { applyEdit } from '#/core/records/applyEdit';
import { useEdit } from '#/core/records/useEdit';
import { isRefused } from '#/core/requests/refusal';
import { refreshFormats } from '#/core/settings/formats';
import { useLedgerCategories } from '#/finance/categories/useLedgerCategories';
import { wholeLedgerKey } from '#/finance/ledger/ledgerCopyKey';
import { type PhotoEdit, usePhotoStrip } from '#/ui/photos/usePhotoStrip';
import { saveLedgerEntry } from './saveLedgerEntry';
import { categoryOf, draftOf, isMissing, type KnownEntry, ledgerBody, litterLink } from './LedgerDraft';

export type LedgerFormParams = KnownEntry & { onCompleted: () => void };

/** The entries of the ledger form, and how they are saved. */
export function useLedgerForm({ onCompleted, ...known }: LedgerFormParams) {
  const { ledger, breeder, litter } = known;
  const { entries: draft, edit, change, fill } = useEdit(() => draftOf(known));
  const [showsErrors, setShowsErrors] = useState(false);
  // A receipt must stay readable.
  const photos = usePhotoStrip({
    folder: 'breeders',
    stored: ledger?.images,
    crops: false,
    areDocuments: true,
  });
  const { categories, isLoading } = useLedgerCategories();
  const category = categoryOf(draft, known, categories);

  // An entry comes with its breeder, but only with the number of its litter.
  const nameLitter = useEffectEvent(async () => {
    const id = draft.linked?.searchName === '' && !ledger?.associated ? draft.linked.id : null;
    if (id === null) return;
    const answer = await LitterService.getLitter(id);
    if (isRefused(answer) || !answer.data) return;
    fill({ linked: litterLink(answer.data) });
  });
  useEffect(() => {
    // The user has been told by the client, and the entry can be changed all the same.
    nameLitter().catch(() => {});
  }, []);

  // Another device may have changed the date format before the entry came: its day can be read a moment later.
  const readDate = useEffectEvent(async () => {
    if (!ledger?.date || draft.date) return;
    await refreshFormats();
    fill({ date: readDay(ledger.date) });
  });
  useEffect(() => void readDate(), []);

  // A day that can't be read stays as it is.
  const required = { date: draft.date ?? ledger?.date, name: draft.name, amount: draft.amount };
  const isAmountTyped = draft.amount !== edit.from.amount;

  const { save, isSaving } = useSave<void, LedgerEntry, PhotoEdit>({
    check() {
      const isComplete = !Object.values(required).some(isMissing);
      setShowsErrors(!isComplete);
      return isComplete && (!isAmountTyped || checkFigures('money', draft.amount));
    },
    upload: photos.upload,
    uploadFailure: 'Failed to save ledger',
    request(_, images = { from: [], to: [] }) {
      const whole = {
        from: { ...edit.from, images: images.from },
        to: {
          ...edit.to,
          images: images.to,
          amount: isAmountTyped ? (readFigure(draft.amount, 'money') ?? '') : draft.amount,
        },
      };
      if (!ledger) return LedgerService.addNewLedger(ledgerBody(whole.to, category));
      return saveLedgerEntry(ledger, (newest) => {
        const now = { ...known, ledger: newest };
        const changed = applyEdit({ ...draftOf(now), date: newest.date }, whole);
        return ledgerBody(changed, categoryOf(changed, now, categories));
      });
    },
    after(saved) {
      const { contact } = draft;
      if (ledger && saved) {
        // The cached list of the whole ledger may hold the entry too, whichever list has opened the form.
        const members = { ...saved, ...(contact && { contact }) };
        void changeLedgers(
          wholeLedgerKey,
          (copy) => copy && { ...copy, ledgers: withChangedRow(copy.ledgers, ledger.id, members) },
        );
      }
      onCompleted();
      AppAlert.show('Success', `Ledgers ${ledger ? 'Updated' : 'Created'} Successfully.`);
      AppEventBus.publish(EventSubscription.RefreshDashboard);
    },
  });

  const errorOf = (field: keyof typeof required) =>
    showsErrors && isMissing(required[field]) ? `The ${field} field is required.` : undefined;

  return {
    draft,
    change,
    category,
    categories: categories ?? [],
    chooseCategory: (chosen: LedgerCategoryChoice) =>
      change({ category: chosen, ...(chosen.id !== category.id && { linked: null }) }),
    errorOf,
    photos,
    isLoading,
    /** The entry stays with the breeder or litter whose ledger has opened the form. */
    isLocked: Boolean(breeder ?? litter),
    isSaving,
    save: () => void save(),
  };
}
