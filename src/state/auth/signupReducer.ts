/*
 * Keeps the registration form while it is filled in and sent: an edit lands under the field it
 * names, sending sets `isLoading`, and success empties the form. A refusal brings the server's
 * complaints, which become one text for the email and one for the password.
 */
import { reducerOf } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';

/** The registration form and its progress. */
export type SignupState = {
  name: string;
  email: string;
  emailConfirmation: string;
  password: string;
  passwordConfirmation: string;
  isLoading: boolean;
  emailError: string;
  passwordError: string;
};

const initial: SignupState = {
  name: '',
  email: '',
  emailConfirmation: '',
  password: '',
  passwordConfirmation: '',
  isLoading: false,
  emailError: '',
  passwordError: '',
};

/** The server objects to a field in one sentence or in several. */
type Refusal = { emailError?: string | string[]; passwordError?: string | string[] };

/**
 * A missing message gives '', and ['Too short.', 'No digit.'] gives 'Too short. No digit.'
 */
const sentences = (messages: string | string[] = '') => [messages].flat().join(' ');

export const signupReducer = reducerOf<SignupState>(initial, {
  [ActionTypes.SIGNUP_FORM_UPDATE]: (
    _state,
    { prop, value }: { prop: keyof SignupState; value: string },
  ) => ({
    [prop]: value,
  }),
  [ActionTypes.SIGNUP_USER]: () => ({ isLoading: true }),
  [ActionTypes.SIGNUP_USER_SUCCESS]: () => initial,
  // Name and email survive for another try. Without a refusal, as after a failed request, both
  // error texts are emptied.
  [ActionTypes.SIGNUP_USER_FAIL]: (_state, refusal: Refusal | undefined) => ({
    password: '',
    passwordConfirmation: '',
    isLoading: false,
    emailError: sentences(refusal?.emailError),
    passwordError: sentences(refusal?.passwordError),
  }),
});
