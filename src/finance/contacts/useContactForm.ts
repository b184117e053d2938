import { useState } from 'react';

import type { Contact } from '#/api/finance/Contact';
import { LedgerService } from '#/api/finance/LedgerService';
import { useSave } from '#/core/hooks/useSave';
import { applyEdit } from '#/core/records/applyEdit';
import { useEdit } from '#/core/records/useEdit';
import { fieldErrorOf } from '#/core/requests/fieldErrorOf';
import { alertRefusal } from '#/core/requests/refusal';
import { Country, statesOf } from '#/ui/tables/Country';
import { saveContact } from './saveContact';
import { contactErrors, type ContactErrors } from './contactErrors';

const noStates = 'State data for this country is not available.';

const draftOf = (contact?: Contact) => ({
  name: contact?.name ?? '',
  email: contact?.email ?? '',
  city: contact?.city ?? '',
  address: contact?.address ?? '',
  company_name: contact?.company_name ?? '',
  country: contact?.country ?? '',
  notes: contact?.notes ?? '',
  phone: contact?.phone ?? '',
  state: contact?.state ?? '',
  type: contact ? contact.type : ('lead' as const),
  zip_code: contact?.zip_code ?? '',
});

export type ContactDraft = ReturnType<typeof draftOf>;

type ContactFormOptions = { contact?: Contact; onSaved: (saved: Contact | null) => void };

/** The entries of the contact editor, and how they are saved. */
export function useContactForm({ contact, onSaved }: ContactFormOptions) {
  const { entries: draft, edit, change: enter } = useEdit(() => draftOf(contact));
  const [errors, setErrors] = useState<ContactErrors>({});
  /** The country that has turned out to have no states. */
  const [undivided, setUndivided] = useState<string>();

  function change(members: Partial<ContactDraft>) {
    enter(members);
    const cured = Object.fromEntries(Object.keys(members).map((field) => [field, undefined]));
    setErrors((before) => ({ ...before, ...cured }));
  }

  /** Without any states, the user is told. */
  async function findStates(country: string) {
    const known = Country.find(({ name }) => name === country);
    const states = known ? await statesOf(known) : [];
    if (!states.length) setUndivided(country);
    return states;
  }

  const { save, isSaving } = useSave<void, Contact>({
    check() {
      const { email, phone } = contactErrors(draft);
      setErrors({ email, phone });
      return !email && !phone;
    },
    request: () =>
      contact
        ? saveContact(contact, (newest) => applyEdit(draftOf(newest), edit))
        : LedgerService.addNewContact(draft),
    onRefused(answer) {
      const [email, phone] = [fieldErrorOf(answer, 'email'), fieldErrorOf(answer, 'phone')];
      setErrors({ email, phone });
      alertRefusal(answer);
    },
    after: onSaved,
  });

  return {
    draft,
    errors,
    stateError: draft.country && draft.country === undivided ? noStates : undefined,
    change,
    chooseCountry(country: string) {
      change({ country, state: '' });
      void findStates(country);
    },
    findStates,
    canSave: Boolean(draft.name && draft.type),
    isSaving,
    save: () => void save(),
  };
}
