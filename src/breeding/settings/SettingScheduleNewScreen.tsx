import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { BreedChain, BreedChainItem } from '#/core/settings/BreedChain';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { HelpButton } from '#/ui/buttons/HelpButton';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { HeaderStyles } from '#/ui/core/HeaderStyles';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { KeyboardScroll } from '#/ui/forms/KeyboardScroll';
import { BackHeader } from '#/ui/headers/BackHeader';
import { HeaderTab } from '#/ui/headers/HeaderTab';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { ChainTemplatesSheet } from '#/breeding/chains/ChainTemplatesSheet';
import { chainsOf, chosenChain, digestOf, treatmentOf } from './chainDraft';
import { type ChainKind, chainKinds, kindsOfChains } from './chainKinds';
import { ChainTaskItemForm } from './ChainTaskItemForm';
import { ChainTimeline } from './ChainTimeline';
import { DigestFields } from './DigestFields';
import { TreatmentFields } from './TreatmentFields';
import { useScheduleSettings } from './useScheduleSettings';

/** The templates from which breedings, litters and treatments get their tasks, and the weekly digest. */
export function SettingScheduleNewScreen({ navigation, route }: ScreenProps<'SettingScheduleNew'>) {
  const [kind, setKind] = useState<ChainKind>('breeder');
  /** The open form; without a `task` it makes one. */
  const [form, setForm] = useState<{ chain: BreedChain; task?: BreedChainItem } | null>(null);
  const [isChoosing, setChoosing] = useState(false);
  const settings = useScheduleSettings(({ user }, answer) => {
    route.params.AfterSave?.(user, answer?.features, answer?.help_section);
    navigation.goBack();
  });
  const { account, draft, isSaving, save } = settings;
  const chain = account ? chosenChain(account, draft, kind) : undefined;

  const content = !account ? (
    <ProgressIndicator />
  ) : (
    <KeyboardScroll contentContainerStyle={styles.content} style={styles.page}>
      {kind === 'breeder' && (
        <DigestFields
          digest={digestOf(account, draft)}
          isDisabled={isSaving}
          onChange={(digest) => settings.change({ digest })}
        />
      )}
      <PickerButton
        isDisabled={isSaving}
        title={chainKinds[kind].title}
        value={chain?.name}
        onPress={() => setChoosing(true)}
      />
      {kind === 'treatment' && chain && (
        <TreatmentFields
          isSaving={isSaving}
          treatment={treatmentOf(chain, draft)}
          onChange={(members) => settings.change({ treatment: { ...draft.treatment, ...members } })}
          onSave={save}
        />
      )}
      {chain && (
        <ChainTimeline
          items={chain.items}
          onDelete={(item) => settings.removeItem(kind, chain.id, item)}
          onEdit={(task) => setForm({ chain, task })}
        />
      )}
    </KeyboardScroll>
  );

  return (
    <MasterView>
      <BackHeader
        right={
          isSaving ? (
            <ProgressIndicator color={palette.white} size="small" />
          ) : (
            <AppText style={HeaderStyles.actionText}>Save</AppText>
          )
        }
        title="Schedule"
        onBack={navigation.goBack}
        onRightPress={save}
      />
      <HeaderTab
        tabBarStyle={styles.tabs}
        tabs={kindsOfChains.map((one) => ({
          title: chainKinds[one].tab,
          isSelected: one === kind,
          screen: content,
          onPress: () => setKind(one),
        }))}
      />
      <HelpButton address={kind === 'treatment' ? null : templatesHelp()} title="Task Templates Help" />
      {chain && <QuickActionButton onPress={() => setForm({ chain })} />}

      <BottomSheet height={0.8} visible={isChoosing} onClose={() => setChoosing(false)}>
        {account && (
          <ChainTemplatesSheet
            afterSave={(added) => settings.addChain(kind, added)}
            breedChains={chainsOf(account, draft, kind)}
            closeModal={() => setChoosing(false)}
            isLitter={kind === 'litter'}
            isTreatment={kind === 'treatment'}
            selectedBreedChain={chain}
            onSelect={(chosen) => settings.choose(kind, chosen)}
          />
        )}
      </BottomSheet>
      <BottomSheet height={0.6} visible={form !== null} onClose={() => setForm(null)}>
        {form && (
          <ChainTaskItemForm
            afterSave={(item, chainId, isEdited) =>
              isEdited ? settings.editItem(kind, chainId, item) : settings.addItem(kind, chainId, item)
            }
            chainId={form.chain.id}
            closeModal={() => setForm(null)}
            task={form.task}
          />
        )}
      </BottomSheet>
    </MasterView>
  );
}

const templatesHelp = () =>
  GlobalSettings.HelpSection?.settings_schedule_breeder_task_help ||
  GlobalSettings.HelpSection?.settings_schedule_litter_task_help;

const styles = StyleSheet.create({
  tabs: { margin: 10 },
  page: { backgroundColor: palette.white },
  content: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 700,
    padding: 16,
    // The last task stays clear of the floating buttons.
    paddingBottom: 100,
  },
});
