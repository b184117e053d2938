/*
 * Lists the roles page by page and lets the user add, edit or delete one. Three states decide what
 * lies over the list: the role whose menu is open, the form, and the role awaiting confirmation. A
 * tap on a row opens the menu, and the menu leads to the form or to the question. Changes return
 * through an event that reloads the list, not through the sheets themselves.
 */
import { useState } from 'react';

import type { Outcome } from '#/api/records';
import type { Role } from '#/api/users/Role';
import { UserService } from '#/api/users/UserService';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { usePagedList } from '#/core/hooks/usePagedList';
import { useSave } from '#/core/hooks/useSave';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { MasterView } from '#/ui/core/MasterView';
import { YesNoDialog } from '#/ui/dialogs/YesNoDialog';
import { BackHeader } from '#/ui/headers/BackHeader';
import { PagedList } from '#/ui/lists/PagedList';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { FormSheet } from '#/ui/sheets/FormSheet';
import { pageStyles } from '#/settings/pageStyles';
import { CreateRoles } from './CreateRoles';
import { RoleCard } from './RoleCard';
import { roleSource } from './roleSource';

/** What the users of the account may do, by role. */
export function RolesScreen({ navigation }: ScreenProps<'Roles'>) {
  const list = usePagedList(roleSource);
  const [menuOf, setMenuOf] = useState<Role | null>(null);
  // Null means closed, an empty object opens the form for a new role, and an object with a role
  // opens it for editing. Hence the add button sets an empty object.
  const [form, setForm] = useState<{ role?: Role } | null>(null);
  // Choosing Delete in the menu just fills this; the request waits for a Yes.
  const [doomed, setDoomed] = useState<Role | null>(null);
  // Published by the form after a save and by the deletion below.
  useAppEvent(EventSubscription.RefreshRoles, list.reload);

  const { save: remove } = useSave<Role, Outcome>({
    // Without an id there is nothing to ask the server for, so the user is told and no request
    // goes out.
    check({ id }) {
      if (!id) AppAlert.show('Failed', 'Failed to delete role try agin.');
      return Boolean(id);
    },
    request: ({ id }) => UserService.deleteRoles(id),
    // An answer has to state success itself; a missing status counts as a refusal.
    isAccepted: (data) => data?.status === true,
    refusal: 'Failed to delete Role,',
    // Runs after an accepted deletion, so a refused one leaves the list as it is.
    after() {
      AppEventBus.publish(EventSubscription.RefreshRoles);
      AppAlert.show('Success', 'Role deleted successfully.');
    },
  });

  return (
    <MasterView style={pageStyles.screen}>
      <BackHeader title="Roles" onBack={navigation.goBack} />
      <PagedList
        emptyInfo
        empty="No roles yet!"
        list={list}
        renderRow={(role) => <RoleCard role={role} onMenuPress={() => setMenuOf(role)} />}
      />
      <QuickActionButton onPress={() => setForm({})} />

      <ActionMenuSheet
        rows={[
          { icon: 'edit', label: 'Edit', onPress: () => menuOf && setForm({ role: menuOf }) },
          { icon: 'trash-alt', label: 'Delete', onPress: () => setDoomed(menuOf) },
        ]}
        subject={menuOf?.display_name}
        visible={menuOf !== null}
        onClose={() => setMenuOf(null)}
      />
      <FormSheet
        draw={({ role }, closeModal) => <CreateRoles closeModal={closeModal} roles={role} />}
        height={0.95}
        open={form}
        onClose={() => setForm(null)}
      />
      <YesNoDialog
        question={`Do you want to delete "${doomed?.display_name ?? ''}"?`}
        title={`Delete ${doomed?.display_name ?? ''}`}
        visible={doomed !== null}
        warning="This cannot be reversed."
        onNo={() => setDoomed(null)}
        onYes={() => {
          // The dialog closes before the request starts. The role can still be read on the next
          // step, because setting state does not change the value that this render holds.
          setDoomed(null);
          if (doomed) void remove(doomed);
        }}
      />
    </MasterView>
  );
}
