import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { GlobalSettings } from '#/core/settings/GlobalSettings';
import type { CardActions } from '#/pedigree/card/CardHost';
import { PedigreeEntryEditor } from '#/pedigree/editor/PedigreeEntryEditor';
import { PedigreeImportDialogs } from '#/pedigree/import/PedigreeImportDialogs';
import { usePedigreeImport } from '#/pedigree/import/usePedigreeImport';
import { GenerationsNote } from '#/pedigree/settings/GenerationsNote';
import { PedigreeSettingsTabs } from '#/pedigree/settings/PedigreeSettingsTabs';
import { PedigreeSharingDialogs } from '#/pedigree/share/PedigreeSharingDialogs';
import { usePedigreeSharing } from '#/pedigree/share/usePedigreeSharing';
import { SubjectDialogs } from '#/pedigree/subject/SubjectDialogs';
import { useSubjectActions } from '#/pedigree/subject/useSubjectActions';
import type { PedigreeSubject } from '#/pedigree/tree/PedigreeSubject';
import { usePedigree } from '#/pedigree/tree/usePedigree';
import { isTablet } from '#/platform/device';
import { HelpButton } from '#/ui/buttons/HelpButton';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { UnsavedChangesGuard } from '#/ui/forms/UnsavedChangesGuard';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { ZoomMotion } from '#/ui/zoom/ZoomMotion';
import { moreActions } from './moreActions';
import { PedigreeCards } from './PedigreeCards';
import { PedigreeToolbar } from './PedigreeToolbar';
import { usePedigreeEntries } from './usePedigreeEntries';

type PedigreeViewProps = { navigation: AppNavigation; subject: PedigreeSubject };

/** The pedigree of a breeder or kit, with all that can be done with it. */
export function PedigreeView({ navigation, subject }: PedigreeViewProps) {
  const pedigree = usePedigree(subject);
  const options = { navigation, subject, pedigree };
  const entries = usePedigreeEntries(options);
  const sharing = usePedigreeSharing(subject);
  const imports = usePedigreeImport(options);
  const subjectActions = useSubjectActions(options);
  const [sheet, setSheet] = useState<'settings' | 'more' | null>(null);
  const closeSheet = () => setSheet(null);
  const { width, height } = useWindowDimensions();
  const [zoom] = useState(
    // The first card begins with the name, which a phone that lies on its side must show, too.
    () => new ZoomMotion({ smallest: 0.2, largest: 1.5, initial: 0.7, headroom: 190 }),
  );

  const { tree, isLoading, isPreview, isOfAncestor } = pedigree;
  const first = tree?.g1;
  /** The first card is a breeder of the rabbitry, and offers what can be done with one. */
  const isBreeder = !subject.isKit && !isOfAncestor && !isPreview;

  const cardActions: CardActions = {
    viewPedigree: entries.viewPedigree,
    openMenu: entries.openMenu,
    pressSubject() {
      if (isBreeder) subjectActions.edit();
      else if (isOfAncestor && first) entries.viewPedigree(first);
    },
    openSubjectMenu: subjectActions.openMenu,
    changeEntry: pedigree.changeEntry,
    getPedigrees: pedigree.getPedigrees,
  };
  const latestActions = useRef(cardActions);
  useLayoutEffect(() => {
    latestActions.current = cardActions;
  });

  const settings = GlobalSettings.PedigreeSettings;
  const actions = moreActions({ subject, pedigree, sharing, imports });
  return (
    <View style={styles.space}>
      <UnsavedChangesGuard />
      {isLoading && <ProgressIndicator />}
      {!isLoading &&
        !first &&
        (pedigree.hasFailed ? (
          <LoadFailure what="The pedigree" onRetry={pedigree.getPedigrees} />
        ) : (
          <NoRecordsView showInfo={false} title="No pedigree found!" />
        ))}
      {first && (
        // While it is asked for again, the tree is out of sight but keeps its place.
        <View style={isLoading ? styles.hidden : styles.space}>
          <PedigreeToolbar
            imported={isPreview ? imports : undefined}
            isDownloading={sharing.isDownloading}
            onMorePress={actions.length > 0 ? () => setSheet('more') : undefined}
            onSettingPress={() => setSheet('settings')}
            onZoom={settings.layout === 'horizontal' ? zoom.zoomBy : undefined}
          />
          {!isTablet && Number(settings.generations) > 6 && <GenerationsNote />}
          <PedigreeCards
            actions={latestActions}
            hasSubjectMenu={isBreeder}
            isStored={!isPreview}
            isTab={subject.isTab}
            settings={settings}
            tree={tree}
            zoom={zoom}
          />
        </View>
      )}
      {!isLoading && <HelpButton address={GlobalSettings.HelpSection?.pedigree_help} title="Pedigree Help" />}

      <ActionMenuSheet {...entries.menu} />
      <ActionMenuSheet visible={sheet === 'more'} rows={actions} subject={first?.name} onClose={closeSheet} />
      <BottomSheet
        backdropCloses={false}
        height={1 - 60 / height}
        right={{ text: 'Close', icon: 'times', onPress: closeSheet }}
        title="Pedigree Settings"
        visible={sheet === 'settings'}
        onClose={closeSheet}
      >
        <PedigreeSettingsTabs
          onSave={() => {
            closeSheet();
            pedigree.getPedigrees();
          }}
        />
      </BottomSheet>
      <BottomSheet
        backdropCloses={false}
        height={0.95}
        style={[styles.panel, { width: Math.min(width, 600) - 10 }]}
        visible={entries.edited !== null}
        onClose={entries.closeEditor}
      >
        {entries.edited && tree && (
          <PedigreeEntryEditor
            pedigree={entries.edited}
            tree={tree}
            onClose={entries.closeEditor}
            onSave={(saved) => {
              pedigree.changeEntry(saved);
              pedigree.reloadPedigree();
            }}
          />
        )}
      </BottomSheet>
      <PedigreeSharingDialogs sharing={sharing} />
      <PedigreeImportDialogs imports={imports} />
      <SubjectDialogs actions={subjectActions} />
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1 },
  hidden: { display: 'none' },
  panel: { marginBottom: 5, borderRadius: 12, borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
});
