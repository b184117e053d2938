import type { Flag } from '#/api/records';

/** A user invited into the account. */
export type SubUser = {
  id: number;
  name: string;
  email: string;
  first_name?: string | null;
  last_name?: string | null;
  phone?: string | null;
  role_id: number;
  is_invited: Flag;
  /** The invitee's own account, once there is one. */
  user_id: number | null;
};

/** A user as the form sends it; `id` and `is_invited` only when editing. */
export type SubUserBody = {
  id?: number;
  email: string;
  first_name: string;
  last_name?: string | null;
  phone?: string | null;
  role_id: number;
  is_invited?: Flag;
  send_invite: boolean;
};
