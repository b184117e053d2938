import { useState } from 'react';

import { changeFarm } from '#/api/farms/changeFarm';
import type { Farm } from '#/api/farms/Farm';
import { FarmService } from '#/api/farms/FarmService';
import { AppAlert } from '#/core/alerts';
import { EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { ownFarmCheck } from '#/core/requests/ownFarmCheck';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { discardJob } from '#/offline/queueHistory';
import { unsentJobs } from '#/offline/unsentJobs';
import { flushBeforeLeaving } from '#/state/session/flushBeforeLeaving';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { MasterView } from '#/ui/core/MasterView';
import { YesNoDialog } from '#/ui/dialogs/YesNoDialog';
import { BackHeader } from '#/ui/headers/BackHeader';
import { PagedList } from '#/ui/lists/PagedList';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { FormSheet } from '#/ui/sheets/FormSheet';
import { pageStyles } from '#/settings/pageStyles';
import { CreateOrEditFram } from './CreateOrEditFram';
import { FarmCard } from './FarmCard';
import { FarmSwitchDialog } from './FarmSwitchDialog';
import { useFarms } from './useFarms';
import { useFarmSwitch } from './useFarmSwitch';

/** The farms of the account: each has its own rabbits, and the app shows one at a time. */
export function FramScreen({ navigation }: ScreenProps<'Fram'>) {
  const { list, activeId } = useFarms();
  const { rows: farms, reload } = list;
  const farmSwitch = useFarmSwitch();
  const [menuOf, setMenuOf] = useState<Farm | null>(null);
  const [form, setForm] = useState<{ farm?: Farm } | null>(null);
  const [doomed, setDoomed] = useState<Farm | null>(null);
  useAppEvent(EventSubscription.RefreshFrams, reload);

  async function remove(farm: Farm) {
    setDoomed(null);
    const isActive = farm.id === activeId;
    const place = isActive ? {} : { farm: farm.id };
    if (!(await flushBeforeLeaving('deleted farm', place))) return;
    const answer = await FarmService.deleteFarm(farm.id).catch(() => null);
    // The server may have deleted it all the same: the next request finds out.
    if (!answer) return ownFarmCheck.invalidate();
    if (isRefused(answer) || answer.data?.status !== true) {
      alertRefusal(answer, 'Failed to delete farm');
      return;
    }
    AppAlert.show('Success', 'Farm deleted successfully');
    for (const job of await unsentJobs(place)) await discardJob(job);
    if (isActive) await changeFarm(farms.find(({ id }) => id !== farm.id));
    else reload();
  }

  return (
    <MasterView style={pageStyles.screen}>
      <BackHeader title="Manage Farms" onBack={navigation.goBack} />
      <PagedList
        empty="No farms yet!"
        list={list}
        renderRow={(farm) => (
          <FarmCard
            farm={farm}
            isActive={farm.id === activeId}
            onMenuPress={() => setMenuOf(farm)}
            onPress={() => farm.id !== activeId && farmSwitch.ask(farm)}
          />
        )}
      />
      <QuickActionButton onPress={() => setForm({})} />

      <ActionMenuSheet
        rows={[
          { icon: 'edit', label: 'Edit', onPress: () => menuOf && setForm({ farm: menuOf }) },
          {
            icon: 'trash-alt',
            label: 'Delete',
            hidden: farms.length === 1,
            onPress: () => setDoomed(menuOf),
          },
        ]}
        subject={menuOf?.name}
        visible={menuOf !== null}
        onClose={() => setMenuOf(null)}
      />
      <FormSheet
        backdropCloses={false}
        draw={({ farm }, closeModal) => (
          <CreateOrEditFram closeModal={closeModal} fram={farm} loadFrams={reload} />
        )}
        height={0.7}
        open={form}
        onClose={() => setForm(null)}
      />
      <YesNoDialog
        question={`Do you want to delete "${doomed?.name ?? ''}"?`}
        title={`Delete ${doomed?.name ?? ''}`}
        visible={doomed !== null}
        warning="This cannot be reversed."
        onNo={() => setDoomed(null)}
        onYes={() => doomed && void remove(doomed)}
      />
      <FarmSwitchDialog {...farmSwitch.dialog} />
    </MasterView>
  );
}
