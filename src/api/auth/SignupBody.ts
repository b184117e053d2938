/** A new account as the server wants it. */
export type SignupBody = {
  name: string;
  email: string;
  email_confirmation: string;
  password: string;
  password_confirmation: string;
  signup_device: 'ios' | 'android';
  /** The identifier of this installation at the analytics service; empty when it came late. */
  client_id: string;
};
