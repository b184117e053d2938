import { StyleSheet, View } from 'react-native';

import type { PedigreeImport } from '#/pedigree/import/usePedigreeImport';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { palette } from '#/ui/core/palette';
import { RoundButton } from './RoundButton';

type PedigreeToolbarProps = {
  /** Where the tree can be drawn larger and smaller. */
  onZoom?: (step: number) => void;
  /** The import that is looked at before it is saved. */
  imported?: PedigreeImport;
  isDownloading: boolean;
  onSettingPress: () => void;
  /** Left out where there is nothing more to do. */
  onMorePress?: () => void;
};

const zoomStep = 0.1;

export function PedigreeToolbar({
  onZoom,
  imported,
  isDownloading,
  onSettingPress,
  onMorePress,
}: PedigreeToolbarProps) {
  return (
    <View style={styles.bar}>
      {onZoom && (
        <>
          <RoundButton icon="plus" label="Zoom in" onPress={() => onZoom(zoomStep)} />
          <RoundButton icon="minus" label="Zoom out" onPress={() => onZoom(-zoomStep)} />
        </>
      )}
      {imported && (
        <>
          <ImportButton imported={imported} title=" Save " onPress={imported.saveImport} />
          <ImportButton
            background={palette.danger}
            imported={imported}
            title="Cancel"
            onPress={imported.cancelImport}
          />
        </>
      )}
      <RoundButton icon="cog" label="Pedigree settings" onPress={onSettingPress} />
      {/* What is only looked at can neither be sent nor filled again, and a phone has no room for it. */}
      {!imported && onMorePress && (
        <RoundButton
          icon="ellipsis-h"
          label="More actions"
          progress={isDownloading && <ProgressIndicator size="small" />}
          onPress={onMorePress}
        />
      )}
    </View>
  );
}

type ImportButtonProps = {
  imported: PedigreeImport;
  title: string;
  background?: string;
  onPress: () => void;
};

const ImportButton = ({ imported, ...button }: ImportButtonProps) => (
  <RadiusButton
    {...button}
    fontSize={17}
    height={40}
    isProgress={imported.isSaving}
    progressText="Save changes..."
    radius={7}
  />
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 14,
    paddingHorizontal: 14,
    paddingVertical: 8,
  },
});
