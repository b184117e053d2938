/*
 * Shows a list of actions in a window of its own, above a close button that covers the floating
 * button. The parent owns `visible` and measures `corner`; this component only asks to be closed
 * through `onClose`. A pressed item goes to `choose`, and the window gets `afterClose`, so the
 * action runs once the dial has gone and can open a window itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { QuickActionItemType } from '#/core/enums/buttons';
import { IconBadge } from '#/ui/buttons/IconBadge';
import { AppText } from '#/ui/core/AppText';
import { AppWindow } from '#/ui/core/AppWindow';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { useChoiceAfterClose } from '#/ui/core/useChoiceAfterClose';
import { useDeviceInsets } from '#/ui/core/WindowContext';
import { quickItemLooks } from './quickActionLooks';

/**
 * `title` replaces the item type as the text of the pill; an empty one counts as missing.
 */
export type QuickActionItem = { itemType: QuickActionItemType; title?: string; onPress?: () => void };

/** The bottom right corner of the main button, counted from the top left of the window. */
export type Corner = { width: number; height: number };

type SpeedDialProps = {
  visible: boolean;
  actions: readonly QuickActionItem[];
  /**
   * Null until the floating button has been measured. The dial is then laid out fully transparent,
   * so it does not flash in a wrong place.
   */
  corner: Corner | null;
  onClose: () => void;
};

/** The actions above the floating button. */
export function SpeedDial({ visible, actions, corner, onClose }: SpeedDialProps) {
  // The dial is a box from the top left of the window to `corner`, with its content pushed to the
  // bottom right. A 45 point button at left 300 and top 700 gives a box of 345 by 745, so the
  // close button lands on it. The top inset keeps a long list out of the system bar.
  const insets = useDeviceInsets();
  const { choose, afterClose } = useChoiceAfterClose(onClose);
  return (
    <AppWindow
      veil="transparent"
      label="Actions"
      visible={visible}
      afterClose={afterClose}
      onBack={onClose}
      onBackdropPress={onClose}
    >
      <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.veil]} />
      <View
        pointerEvents="box-none"
        style={[styles.dial, { paddingTop: insets.top + 12 }, corner ?? styles.unplaced]}
      >
        <ScrollView contentContainerStyle={styles.items} style={styles.list}>
          {actions.map((item, index) => {
            const { icon, color } = quickItemLooks[item.itemType];
            // The position is the key because two items may have the same type.
            return (
              <TouchArea key={index} style={styles.item} onPress={() => choose(item.onPress)}>
                <View style={[styles.pill, { backgroundColor: color }]}>
                  <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.label}>
                    {item.title || item.itemType}
                  </AppText>
                </View>
                <IconBadge color={color} icon={icon} iconSize={20} size={40} />
              </TouchArea>
            );
          })}
        </ScrollView>
        <TouchArea accessibilityLabel="Close" onPress={onClose}>
          <IconBadge color={palette.accent} icon="times" iconSize={20} size={45} />
        </TouchArea>
      </View>
    </AppWindow>
  );
}

/**
 * Without `flexGrow: 0` the list would fill the box, and a short one would stand at the top, far
 * from the close button.
 */
const styles = StyleSheet.create({
  veil: { backgroundColor: '#f6f6f6d9' },
  dial: { alignItems: 'flex-end', justifyContent: 'flex-end' },
  unplaced: { opacity: 0 },
  list: { flexGrow: 0 },
  items: { alignItems: 'flex-end', paddingBottom: 8 },
  // The small discs stand in the middle above the larger button.
  item: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 52, paddingRight: 2.5 },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 130,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 45,
  },
  label: {
    fontSize: 14,
    lineHeight: 18,
    letterSpacing: 0.08,
    color: palette.white,
    textAlign: 'center',
  },
});
