/*
 * Shows the account's roles in a sheet and hands the one that is pressed to the caller. The rows
 * come from a cached record, and the choice is not kept here: the caller owns it and passes its id
 * back as selectedId.
 */
import type { Role } from '#/api/users/Role';
import { UserService } from '#/api/users/UserService';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import { SheetHeader } from '#/ui/sheets/SheetHeader';

type RolesPickerProps = { selectedId?: Role['id']; onSelect: (role: Role) => void; closeModal: () => void };

const source: RecordSource<undefined, Role[], { roles?: Role[] }> = {
  ask: () => UserService.getRoles({ is_options: true }),
  recordOf: ({ roles }) => roles,
};

/**
 * One array for every render, so that the rows keep their identity while there is no record.
 */
const none: Role[] = [];

/** What a sheet holds to choose one of the account's roles. */
export function RolesPicker({ selectedId, onSelect, closeModal }: RolesPickerProps) {
  const { record, ...list } = useCachedRecord(source);
  return (
    <PickerPanel
      {...list}
      as="sheet"
      header={
        <SheetHeader
          left={{ text: 'Back', isBack: true, onPress: closeModal }}
          right={{ text: 'Cancel', onPress: closeModal }}
          title="Select Roles"
        />
      }
      isChosen={({ id }) => id === selectedId}
      label={({ display_name }) => display_name ?? ''}
      mark="check"
      rows={record ?? none}
      onPick={(role) => {
        // The choice is handed over first, before the caller is asked to close the sheet.
        onSelect(role);
        closeModal();
      }}
    />
  );
}
