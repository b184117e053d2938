/*
 * Keeps the entries about a user, checks them and saves them. A new user is sent as entered; for
 * an existing one the edit is put on top of the record as it is read again at saving. Both ways
 * share bodyOf, and an accepted save shows the success alert, closes the form and tells the
 * caller.
 */
import { useState } from 'react';

import type { Outcome } from '#/api/records';
import type { Role } from '#/api/users/Role';
import type { SubUser, SubUserBody } from '#/api/users/SubUser';
import { UserService } from '#/api/users/UserService';
import { AppAlert } from '#/core/alerts';
import { emailValidator } from '#/core/helpers/emailValidator';
import { useSave } from '#/core/hooks/useSave';
import { applyEdit } from '#/core/records/applyEdit';
import type { Edit } from '#/core/records/Edit';
import { findListed } from '#/core/records/findListed';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { useEdit } from '#/core/records/useEdit';

import { userSource } from './userSource';

export type UserFormProps = {
  closeModal: () => void;
  /** The user to change, with the name of the role. Without one a new user is added. */
  users?: SubUser & { role?: string };
  afterSave: () => void;
};

type UserDraft = Pick<SubUserBody, 'email' | 'first_name' | 'last_name' | 'phone' | 'send_invite'> & {
  role?: Pick<Role, 'id' | 'display_name'>;
};

/**
 * A user with role_id 7 gives a role with id 7, even if its name is unknown; without a role_id
 * there is no role, and save asks for one.
 */
const draftOf = (user: UserFormProps['users']): UserDraft => ({
  email: user?.email ?? '',
  first_name: user?.first_name ?? '',
  last_name: user?.last_name,
  phone: user?.phone,
  role: user?.role_id ? { id: user.role_id, display_name: user.role } : undefined,
  send_invite: user?.is_invited === 1,
});

type Body = Omit<UserDraft, 'role'> & Pick<SubUserBody, 'role_id'>;
const bodyOf = ({ email, first_name, last_name, phone, role_id, send_invite }: Body) => ({
  ...{ email, first_name, last_name, phone, role_id, send_invite },
});

/**
 * Entries that were not edited follow the newest record, so a change made elsewhere in the
 * meantime is not set back to its old value. The same goes for is_invited.
 */
const saveUser = ({ id }: SubUser, edit: Edit<UserDraft>) =>
  readModifyWrite(
    {
      record: `user ${id}`,
      ask: () => findListed(id, userSource, [undefined]),
      send: UserService.editUser,
    },
    (newest) => {
      const { role, ...texts } = applyEdit(draftOf(newest), edit);
      // Without a role in the merged draft the record's own role_id goes back as it is.
      const role_id = role?.id ?? newest.role_id;
      return { id, ...bodyOf({ ...texts, role_id }), is_invited: newest.is_invited };
    },
  );

function emailFault(email: string) {
  if (!email.trim()) return 'The Email field is required.';
  return emailValidator(email) ? '' : 'Please enter a valid email address.';
}

/** The entries about a user, and how they are saved. */
export function useUserForm({ users, afterSave, closeModal }: UserFormProps) {
  const { entries: draft, edit, change: enter } = useEdit(() => draftOf(users));
  const [showsErrors, setShowsErrors] = useState(false);
  const [emailError, setEmailError] = useState('');
  const { role, ...texts } = draft;
  const isNamed = texts.first_name.trim() !== '';

  const { save, isSaving } = useSave<Role['id'], Outcome>({
    request(role_id) {
      // role_id is used just for a new user; for an existing one the role comes out of the edit.
      return users ? saveUser(users, edit) : UserService.addUser(bodyOf({ ...texts, role_id }));
    },
    isAccepted: (data) => data?.status === true,
    after() {
      AppAlert.show('Success', `User ${users ? 'updated' : 'created'} successfully...`);
      closeModal();
      afterSave();
    },
  });

  return {
    draft,
    errors: {
      name: showsErrors && !isNamed ? 'Name is required.' : '',
      role: showsErrors && !role ? 'Role is required.' : '',
      email: showsErrors ? emailError : '',
    },
    change(members: Partial<UserDraft>) {
      enter(members);
      // Changes to other entries leave the messages alone; a new address takes the old email fault
      // away.
      if (members.email === undefined) return;
      setEmailError('');
      setShowsErrors(!members.email.trim());
    },
    save() {
      // The fault is kept in a local as well, since the state set from it arrives only with the
      // next render.
      const fault = emailFault(texts.email);
      setEmailError(fault);
      setShowsErrors(!isNamed || !role || fault !== '');
      if (isNamed && role && !fault) void save(role.id);
    },
    isSaving,
  };
}
