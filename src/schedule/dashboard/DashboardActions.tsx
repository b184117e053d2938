import { QuickActionItemType } from '#/core/enums/buttons';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

/** Starts the everyday work from the home screen. */
export function DashboardActions({ navigation }: { navigation: AppNavigation }) {
  return (
    <QuickActionButton
      actions={[
        {
          itemType: QuickActionItemType.Add,
          title: 'Add Task',
          onPress: () => navigation.navigate('CreateTask', { isNew: true }),
        },
      ]}
    />
  );
}
