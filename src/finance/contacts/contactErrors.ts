import { emailValidator } from '#/core/helpers/emailValidator';

export type ContactErrors = { email?: string; phone?: string };

function phoneError(phone: string) {
  if (phone.trim().length < 6) return 'The phone must be at least 6 characters.';
  return /[-_,@/]/.test(phone)
    ? 'phone number can not allowed special characters (-_,@/ etc...).'
    : undefined;
}

/** What is wrong with a contact's address and number. Both may be left out. */
export function contactErrors({ email, phone }: { email: string; phone: string }): ContactErrors {
  return {
    ...(email && !emailValidator(email) && { email: 'Please enter a valid email address' }),
    ...(phone && { phone: phoneError(phone) }),
  };
}
