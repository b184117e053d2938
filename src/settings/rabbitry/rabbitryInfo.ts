/*
 * Lists the texts of a rabbitry that can be edited, and builds the record to save from that same
 * list. A field added to the list thereby appears in the form and in what is sent.
 */
import type { RabbitryInfo } from '#/core/settings/UserSettings';

/**
 * The keys are left out, so no input can be bound to them.
 */
type TextField = Exclude<keyof RabbitryInfo, 'id' | 'user_id'>;

type RabbitryField = { field: TextField; label: string; placeholder: string; isLong?: boolean };

export const rabbitryFields: readonly RabbitryField[] = [
  { field: 'name', label: 'Rabbitry Name', placeholder: 'Enter Rabbitry Name...' },
  { field: 'first_name', label: 'First Name', placeholder: 'Enter First Name...' },
  { field: 'last_name', label: 'Last Name', placeholder: 'Enter Last Name...' },
  { field: 'address', label: 'Address', placeholder: 'Enter Address...' },
  { field: 'city', label: 'City', placeholder: 'Enter City' },
  { field: 'state', label: 'State/Province', placeholder: 'Enter State/Province...' },
  { field: 'country', label: 'Country', placeholder: 'Enter Country...' },
  { field: 'zip', label: 'Zip/Postal', placeholder: 'Enter Zip/Postal...' },
  { field: 'phone', label: 'Phone', placeholder: 'Enter Phone...' },
  { field: 'email', label: 'Email', placeholder: 'Enter Email...' },
  { field: 'website', label: 'Website', placeholder: 'Enter Website...' },
  {
    field: 'additional_information',
    label: 'Additional Information',
    placeholder: 'Enter Additional Information...',
    isLong: true,
  },
];

/** The fields that a save sends, no matter what else the server knows. A new account has no record yet. */
export function rabbitryOf(known: RabbitryInfo | null | undefined, userId: number): RabbitryInfo {
  // An absent text becomes null, so each listed field is present in the result.
  const texts = Object.fromEntries(rabbitryFields.map(({ field }) => [field, known?.[field] ?? null]));
  // Order matters: the later first name replaces the null from the texts with an empty string.
  // With no known record and user 7, the result has null texts, an empty first name, user_id 7 and
  // no id.
  return {
    ...(texts as Pick<RabbitryInfo, TextField>),
    ...(known && { id: known.id }),
    user_id: known?.user_id ?? userId,
    first_name: known?.first_name ?? '',
  } as RabbitryInfo;
}
