/*
 * Shows the account's other users as a paged list and lets one add, edit or delete them and read
 * their activity. A press on a card's menu puts that user into menuOf, and the menu's rows pass it
 * on to the form, the log or the removal. Form and log are open as long as their state holds
 * something. A save, a removal and the RefreshRoles event all reload the list, since the cards
 * show data from it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Outcome } from '#/api/records';
import type { SubUser } from '#/api/users/SubUser';
import { UserService } from '#/api/users/UserService';
import { AppAlert } from '#/core/alerts';
import { EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { usePagedList } from '#/core/hooks/usePagedList';
import { refused } from '#/core/requests/Answer';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';
import { BackHeader } from '#/ui/headers/BackHeader';
import { PagedList } from '#/ui/lists/PagedList';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { FormSheet } from '#/ui/sheets/FormSheet';
import { pageStyles } from '#/settings/pageStyles';
import { CreateUser } from './CreateUser';
import { UserActivityLog } from './UserActivityLog';
import { UserCard } from './UserCard';
import { userSource } from './userSource';

/**
 * The outcome for a user who has no id, so that such a removal ends as a refusal without a
 * request.
 */
const withoutId = refused(400, 'Failed to delete user, Not Found Id.');

/** Who else may use the account, in which role, and what they did. */
export function UsersScreen({ navigation }: ScreenProps<'Users'>) {
  const list = usePagedList(userSource);
  const [menuOf, setMenuOf] = useState<SubUser | null>(null);
  // Null keeps the form closed, an empty object opens it for a new user, and one with a user opens
  // it to change that user.
  const [form, setForm] = useState<{ user?: SubUser } | null>(null);
  const [logOf, setLogOf] = useState<SubUser | null>(null);
  // The cards name the roles.
  useAppEvent(EventSubscription.RefreshRoles, list.reload);

  const removal = useConfirmedAction<SubUser, Outcome>({
    run: async ({ id }) => (id ? UserService.deleteUser(id) : withoutId),
    // Only a literal true counts: an answer without data or with another status is no success.
    isAccepted: (data) => data?.status === true,
    onDone() {
      list.reload();
      AppAlert.show('Success', 'User deleted successfully.');
    },
  });
  // The roles come with the pages of the list. For role_id 7 this gives the display_name of the
  // role with id 7, and undefined while nothing is loaded or no role matches; a null name becomes
  // undefined too, which is what the form's role accepts.
  const roleOf = (user: SubUser) =>
    list.data?.roles?.find(({ id }) => id === user.role_id)?.display_name ?? undefined;
  const closeLog = () => setLogOf(null);

  return (
    <MasterView style={pageStyles.screen}>
      <BackHeader
        right={<AppText style={styles.roles}>Roles</AppText>}
        title="Users"
        onBack={navigation.goBack}
        onRightPress={() => navigation.navigate('Roles')}
      />
      <PagedList
        empty="No users yet!"
        list={list}
        renderRow={(user) => <UserCard role={roleOf(user)} user={user} onMenuPress={() => setMenuOf(user)} />}
      />
      <QuickActionButton onPress={() => setForm({})} />

      <ActionMenuSheet
        rows={[
          { icon: 'edit', label: 'Edit', onPress: () => menuOf && setForm({ user: menuOf }) },
          {
            icon: 'history',
            label: 'View Activity',
            hidden: !(menuOf?.is_invited && menuOf.user_id),
            // Invited users without a user_id do not get this row, nor do those who were not
            // invited.
            onPress: () => setLogOf(menuOf),
          },
          { icon: 'trash-alt', label: 'Delete', onPress: () => menuOf && removal.ask(menuOf) },
        ]}
        subject={menuOf?.name}
        visible={menuOf !== null}
        onClose={() => setMenuOf(null)}
      />
      <FormSheet
        draw={({ user }, closeModal) => (
          <CreateUser
            afterSave={list.reload}
            closeModal={closeModal}
            users={user && { ...user, role: roleOf(user) }}
          />
        )}
        height={0.7}
        open={form}
        onClose={() => setForm(null)}
      />
      <BottomSheet
        isTitleLeft
        height={0.9}
        right={{ text: 'Cancel', onPress: closeLog }}
        title={`${logOf?.name ?? ''} - Action Logs`}
        visible={logOf !== null}
        onClose={closeLog}
      >
        {logOf && <UserActivityLog users={logOf} />}
      </BottomSheet>
      <DeleteConfirmationModal {...removal.deletion} highlightMessage={removal.target?.name} />
    </MasterView>
  );
}

const styles = StyleSheet.create({
  roles: { fontSize: 17, color: palette.white },
});
