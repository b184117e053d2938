/*
 * Adds a role or edits one, depending on whether a role was passed in. Both start from the same
 * draft, in which the granted names have become a full map of true and false. Adding sends that
 * draft as it is, while editing reads the role anew and lays the user's changes over it. After
 * success the lists are told to reload and the sheet closes.
 */
import { useState } from 'react';

import type { Outcome } from '#/api/records';
import type { Role } from '#/api/users/Role';
import { UserService } from '#/api/users/UserService';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useSave } from '#/core/hooks/useSave';
import { applyEdit } from '#/core/records/applyEdit';
import type { Edit } from '#/core/records/Edit';
import { findListed } from '#/core/records/findListed';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { useEdit } from '#/core/records/useEdit';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import { PermissionMatrix } from './PermissionMatrix';
import { rightsOf } from './rights';
import { roleSource } from './roleSource';

type CreateRolesProps = {
  closeModal: () => void;
  /** Without one a new role is added. */
  roles?: Role;
};

/**
 * Used for the form and for the newest role alike, so that an edit made on one fits the other.
 */
const draftOf = (role?: Role) => ({
  display_name: role?.display_name ?? '',
  description: role?.description ?? '',
  permissions: rightsOf(role?.permissions ?? []),
});

/** Saves what the user has changed of a role, each permission by itself. */
const saveRole = (id: Role['id'], edit: Edit<ReturnType<typeof draftOf>>) =>
  readModifyWrite(
    {
      record: `role ${id}`,
      // The role is looked up through the source of the roles list.
      ask: () => findListed(id, roleSource, [undefined]),
      send: UserService.editRoles,
    },
    (newest) => {
      const now = draftOf(newest);
      const { from, to } = edit;
      // Permissions are one nested object, so applying the edit as a whole would overwrite all of
      // them at once. Taken apart, a right that someone else granted meanwhile survives: if the
      // user unticked health_edit and the newest role has gained reports_view, the first goes and
      // the second stays. An edit without permissions counts as empty.
      const permissions = { from: from.permissions ?? {}, to: to.permissions ?? {} };
      // The permissions must come last, to replace the whole object that the spread edit may bring
      // along.
      return { id, ...applyEdit(now, edit), permissions: applyEdit(now.permissions, permissions) };
    },
  );

/** What a sheet holds to say what a role may do. */
export function CreateRoles({ roles, closeModal }: CreateRolesProps) {
  const { entries: draft, edit, change } = useEdit(() => draftOf(roles));
  const [isChecked, setChecked] = useState(false);
  const { display_name, description, permissions } = draft;
  // A name of mere spaces does not count.
  const isNamed = display_name.trim() !== '';

  const { save, isSaving } = useSave<void, Outcome>({
    // The error appears from the first attempt to save, not on opening, and vanishes as soon as a
    // name is typed.
    check() {
      setChecked(true);
      return isNamed;
    },
    request: () => (roles ? saveRole(roles.id, edit) : UserService.addRoles(draft)),
    // The roles screen listens for this event and reloads its list.
    after() {
      AppAlert.show('Success', `Roles ${roles ? 'Updated' : 'created'} successfully...`);
      AppEventBus.publish(EventSubscription.RefreshRoles);
      closeModal();
    },
  });

  return (
    <FormFrame
      as="sheet"
      closing="Cancel"
      save={{ title: roles ? 'Edit' : 'Save', isSaving, onPress: () => void save() }}
      title={`${roles ? 'Edit' : 'Add New'} Roles`}
      onClose={closeModal}
    >
      <AppTextInput
        error={isChecked && !isNamed ? 'Name id is required.' : ''}
        label="Name"
        value={display_name}
        onChangeText={(text) => change({ display_name: text })}
      />
      <AppTextInput
        isNewMultiline
        multiline
        label="Description"
        value={description}
        onChangeText={(text) => change({ description: text })}
      />
      <PermissionMatrix
        rights={permissions}
        onToggle={(right) => change({ permissions: { ...permissions, [right]: !permissions[right] } })}
      />
    </FormFrame>
  );
}
