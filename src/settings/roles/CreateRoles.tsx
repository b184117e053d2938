import { useState } from 'react';

import type { Outcome } from '#/api/records';
import type { Role } from '#/api/users/Role';
import { UserService } from '#/api/users/UserService';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useSave } from '#/core/hooks/useSave';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { FormSheetHandles } from '#/ui/sheets/FormSheet';
import { PermissionMatrix } from './PermissionMatrix';
import { rightsOf } from './rights';

type CreateRolesProps = FormSheetHandles & {
  /** Without one a new role is added. */
  roles?: Role;
};

const draftOf = (role?: Role) => ({
  display_name: role?.display_name ?? '',
  description: role?.description ?? '',
  permissions: rightsOf(role?.permissions ?? []),
});

/** What a sheet holds to say what a role may do. */
export function CreateRoles({ roles, closeModal }: CreateRolesProps) {
  const [draft, setDraft] = useState(() => draftOf(roles));
  const [isChecked, setChecked] = useState(false);
  const { display_name, description, permissions } = draft;
  const isNamed = display_name.trim() !== '';

  const change = (members: Partial<typeof draft>) => setDraft({ ...draft, ...members });

  const { save, isSaving } = useSave<void, Outcome>({
    check() {
      setChecked(true);
      return isNamed;
    },
    request: () => (roles ? UserService.editRoles({ id: roles.id, ...draft }) : UserService.addRoles(draft)),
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
