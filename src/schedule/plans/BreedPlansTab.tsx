import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import { ScheduleBreedForm } from '#/breeding/schedule/ScheduleBreedForm';
import { usePagedList } from '#/core/hooks/usePagedList';
import { useScheduleChange } from '#/core/hooks/useScheduleChange';
import { reloadSchedule } from '#/core/reloadSchedule';
import { ActionCreators } from '#/state/ActionCreators';
import { useAppDispatch, useAppSelector } from '#/state/store';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';
import { HeaderTab } from '#/ui/headers/HeaderTab';
import { ListSearch } from '#/ui/lists/ListSearch';
import { ListToolbar } from '#/ui/lists/ListToolbar';
import { PagedList } from '#/ui/lists/PagedList';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { FormSheet } from '#/ui/sheets/FormSheet';
import { PlanCard } from './PlanCard';
import { pairOf } from './planFacts';
import { newestFirst, planList, type PlanQuestion, type PlanType } from './planList';

type BreedPlansTabProps = {
  navigation: AppNavigation;
};

const tabs: { title: string; type: PlanType }[] = [
  { title: 'Active', type: 'active' },
  { title: 'Archived', type: 'archived' },
];

/** The breedings of the rabbitry and how far each has come. */
export function BreedPlansTab({ navigation }: BreedPlansTabProps) {
  const dispatch = useAppDispatch();
  const { scheduleEdit, scheduleDelete } = useAppSelector((state) => state.hideView);
  const [question, setQuestion] = useState<PlanQuestion>({ type: 'active', search: '' });
  const [typed, setTyped] = useState('');
  const ask = (members: Partial<PlanQuestion>) => setQuestion((before) => ({ ...before, ...members }));
  const plans = usePagedList(planList, question);
  const rows = useMemo(() => newestFirst(plans.rows), [plans.rows]);
  useScheduleChange(plans.reload);

  const [menuOf, setMenuOf] = useState<BreedPlan | null>(null);
  const [edited, setEdited] = useState<BreedPlan | null>(null);
  const deleting = useConfirmedAction({
    run: (plan: BreedPlan) => dispatch(ActionCreators.delete_plan(plan.id)),
    onDone: ({ id }) => plans.takeOut(id),
  });

  const openProfile = (breeder: Breeder) =>
    navigation.navigate('BreederProfileR', {
      id: breeder.id,
      breederName: breeder.name,
      breederData: breeder,
    });

  const list = (
    <View style={styles.space}>
      <ListToolbar title="Breed Plans" />
      <PagedList
        empty={question.search ? 'No breed plans found!' : 'No breed plans yet!'}
        list={{ ...plans, rows }}
        moreTitle="Load More"
        refused={false}
        renderRow={(plan) => (
          <PlanCard plan={plan} onBreederPress={openProfile} onMenuPress={() => setMenuOf(plan)} />
        )}
      />
    </View>
  );
  return (
    <View style={styles.space}>
      <ListSearch
        ground="green"
        onCancel={() => {
          setTyped('');
          ask({ search: '' });
        }}
        onChangeText={setTyped}
        onSearch={(text: string) => text !== '' && ask({ search: text })}
      />
      <HeaderTab
        tabs={tabs.map(({ title, type }) => ({
          title,
          isSelected: type === question.type,
          screen: list,
          // What stands in the search field goes along, sent off or not.
          onPress: () => ask({ type, search: typed }),
        }))}
      />
      <ActionMenuSheet
        backCloses={false}
        emptyText="You don't have permission to access this features"
        rows={[
          { icon: 'pencil-alt', label: 'Edit', hidden: !scheduleEdit, onPress: () => setEdited(menuOf) },
          {
            icon: 'trash-alt',
            label: 'Delete',
            hidden: !scheduleDelete,
            onPress: () => menuOf && deleting.ask(menuOf),
          },
        ]}
        subject={namesOf(menuOf)}
        visible={menuOf !== null}
        onClose={() => setMenuOf(null)}
      />
      <DeleteConfirmationModal {...deleting.deletion} highlightMessage={namesOf(deleting.target)} />
      <FormSheet
        backdropCloses={false}
        draw={(plan, closeModal) => (
          <ScheduleBreedForm
            {...pairOf(plan)}
            isEdit
            afterMissed={plans.takeOut}
            afterSave={reloadSchedule}
            closeModal={closeModal}
            plan={plan}
          />
        )}
        open={edited}
        onClose={() => setEdited(null)}
      />
    </View>
  );
}

function namesOf(plan: BreedPlan | null) {
  const { buck, doe } = plan ? pairOf(plan) : {};
  return [buck?.name, doe?.name].filter(Boolean).join(' ');
}

const styles = StyleSheet.create({
  space: { flex: 1 },
});
