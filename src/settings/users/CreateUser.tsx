/*
 * Draws the form for a user and the sheet in which a role is chosen. The draft, its errors and the
 * saving live in the hook, and each input sends back just the field it changed. Whether the role
 * sheet is open is the one state kept here, as it has no part in what is saved.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { TickBox } from '#/ui/actions/TickBox';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { RolesPicker } from './RolesPicker';
import { type UserFormProps, useUserForm } from './useUserForm';

/** What a sheet holds to invite a user, or to change one. */
export function CreateUser(props: UserFormProps) {
  // The hook gets the same props, so it and the titles below judge by the same user.
  const { draft, errors, change, save, isSaving } = useUserForm(props);
  const [isChoosing, setChoosing] = useState(false);
  // Passed both to the sheet and to the picker, so that either can close it.
  const closeRoles = () => setChoosing(false);
  // Affects the wording alone here.
  const isEdit = props.users !== undefined;
  // Last name and phone may be null in the draft, and an input needs a text. The role is kept as a
  // whole object: the button shows its name, and the picker marks it by its id. An empty error
  // text means that the role is fine.
  return (
    <FormFrame
      as="sheet"
      closing="Cancel"
      save={{ title: isEdit ? 'Edit' : 'Save', isSaving, onPress: save }}
      title={`${isEdit ? 'Edit' : 'Add New'} User`}
      onClose={props.closeModal}
    >
      <AppTextInput
        error={errors.name}
        label="First Name"
        value={draft.first_name}
        onChangeText={(first_name) => change({ first_name })}
      />
      <AppTextInput
        label="Last Name"
        value={draft.last_name ?? ''}
        onChangeText={(last_name) => change({ last_name })}
      />
      <AppTextInput
        autoCapitalize="none"
        error={errors.email}
        keyboardType="email-address"
        label="Email"
        value={draft.email}
        onChangeText={(email) => change({ email })}
      />
      <AppTextInput
        keyboardType="phone-pad"
        label="Phone"
        value={draft.phone ?? ''}
        onChangeText={(phone) => change({ phone })}
      />
      <PickerButton
        errorMessage={errors.role}
        isError={errors.role !== ''}
        title="Role"
        value={draft.role?.display_name ?? ''}
        onPress={() => setChoosing(true)}
      />
      <TickBox
        isTicked={draft.send_invite}
        label="Send invitation to user"
        style={styles.invitation}
        onToggle={() => change({ send_invite: !draft.send_invite })}
      />
      <BottomSheet height={0.8} visible={isChoosing} onClose={closeRoles}>
        <RolesPicker
          closeModal={closeRoles}
          selectedId={draft.role?.id}
          onSelect={(role) => change({ role })}
        />
      </BottomSheet>
    </FormFrame>
  );
}

const styles = StyleSheet.create({ invitation: { marginTop: 8 } });
