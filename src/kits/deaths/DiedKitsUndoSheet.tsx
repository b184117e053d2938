import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Kit } from '#/api/kits/Kit';
import { KitService } from '#/api/kits/KitService';
import { getDiedkits, setDiedkits } from '#/api/LocalCache';
import { LitterService } from '#/api/litters/LitterService';
import type { Id } from '#/api/records';
import { AppEventBus, EventSubscription } from '#/core/events';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { useSave } from '#/core/hooks/useSave';
import { FormButton } from '#/ui/buttons/FormButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { useInsets } from '#/ui/core/useInsets';
import { CheckCircle } from '#/ui/cards/CheckCircle';
import { PagedList } from '#/ui/lists/PagedList';
import { SheetHeader } from '#/ui/sheets/SheetHeader';

type DiedKitsUndoSheetProps = {
  litterId: Id;
  updateLitter: () => void;
  closeModal: () => void;
};

const source: RecordSource<Id, Kit[]> = {
  read: getDiedkits,
  ask: LitterService.getDied,
  write: setDiedkits,
};

/** What a sheet holds to bring a dead kit of a litter back to life. */
export function DiedKitsUndoSheet({ litterId, updateLitter, closeModal }: DiedKitsUndoSheetProps) {
  const { record, isLoading, hasFailed, reload, change } = useCachedRecord(source, litterId);
  const [chosenId, setChosenId] = useState<number | null>(null);
  const insets = useInsets();
  const { save, isSaving } = useSave<number>({
    request: (id) => KitService.undoDied(id),
    after(_data, id) {
      change((kits) => kits.filter((kit) => kit.id !== id));
      updateLitter();
      AppEventBus.publish(EventSubscription.RefreshLitters);
      closeModal();
    },
  });
  const kits = record ?? [];
  return (
    <View style={styles.sheet}>
      <SheetHeader right={{ text: 'Cancel', onPress: closeModal }} title="Kits - Died" />
      <PagedList
        oneColumn
        empty=""
        list={{ rows: kits, isLoading, hasFailed: hasFailed && !record, reload }}
        header={
          record && (
            <View style={styles.heading}>
              <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.count}>
                {`${kits.length} Died`}
              </AppText>
              <AppText style={styles.hint}>Select the dead kits you would like to undo</AppText>
            </View>
          )
        }
        renderRow={(kit) => (
          <DiedKitRow isChosen={kit.id === chosenId} kit={kit} onPress={() => setChosenId(kit.id)} />
        )}
      />
      <View style={[styles.foot, { paddingBottom: 12 + insets.bottom }]}>
        <FormButton
          disabled={chosenId === null}
          isProgress={isSaving}
          progressText="Saving..."
          title="Undo"
          onPress={() => chosenId !== null && void save(chosenId)}
        />
      </View>
    </View>
  );
}

const sexes = { buck: ' (Buck)', doe: ' (Doe)' };

function DiedKitRow({ kit, isChosen, onPress }: { kit: Kit; isChosen: boolean; onPress: () => void }) {
  return (
    <TouchArea aria-checked={isChosen} role="radio" style={styles.row} onPress={onPress}>
      <View style={styles.texts}>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.name}>
          {`${kit.name || (kit.given_id ?? '')}${kit.sex ? sexes[kit.sex] : ''}`}
        </AppText>
        <AppText numberOfLines={2} style={styles.reason}>{`Reason: ${kit.death_reason ?? ''}`}</AppText>
      </View>
      <CheckCircle checked={isChosen} />
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: palette.white },
  heading: { gap: 6, padding: 16 },
  count: { fontSize: 26, color: palette.danger },
  hint: { fontSize: 15, color: palette.softText },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    marginHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
  },
  texts: { flex: 1, gap: 3 },
  name: { fontSize: 16, color: palette.text },
  reason: { fontSize: 14, lineHeight: 18, color: palette.softText },
  foot: { paddingHorizontal: 16, paddingTop: 12 },
});
