import { emailMessage } from '#/core/helpers/emailMessage';
import type { SignupState } from '#/state/auth/signupReducer';

/** What is wrong with the entries of a registration. How long a password must be is the server's business. */
export function signupMessages(entries: SignupState) {
  const { name, email, emailConfirmation, password, passwordConfirmation } = entries;
  const wrongRepeat = (what: string) => `The ${what} confirmation does not match`;
  return {
    name: name ? '' : 'Please enter full name',
    email: emailMessage(email) || (email === emailConfirmation ? '' : wrongRepeat('email')),
    password: !password
      ? 'Please enter a password'
      : password === passwordConfirmation
        ? ''
        : wrongRepeat('password'),
  };
}
