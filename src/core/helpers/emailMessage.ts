import { emailValidator } from './emailValidator';

/** What is wrong with a typed e-mail address; "" when nothing is. */
export function emailMessage(email: string): string {
  if (!email) return 'Please enter an email address';
  return emailValidator(email) ? '' : 'Please enter a valid email address';
}
