import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, type View } from 'react-native';

import { QuickActionType } from '#/core/enums/buttons';
import { IconBadge } from '#/ui/buttons/IconBadge';
import { FloatingView } from '#/ui/core/FloatingView';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { type Corner, type QuickActionItem, SpeedDial } from './SpeedDial';
import { quickActionLooks } from './quickActionLooks';

type QuickActionButtonProps = {
  /** Any list, even an empty one, makes the button open it. */
  actions?: readonly QuickActionItem[] | null;
  /** What a button without a list does. */
  onPress?: () => void;
  /** The space below a button without a list. */
  bottomHeight?: number;
  actiontype?: QuickActionType;
};

/** The floating button in the bottom right corner of a screen. */
export function QuickActionButton({
  actions,
  onPress,
  bottomHeight,
  actiontype = QuickActionType.Add,
}: QuickActionButtonProps) {
  const button = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [corner, setCorner] = useState<Corner | null>(null);
  const { icon, name } = quickActionLooks[actiontype];

  function open() {
    Keyboard.dismiss();
    button.current?.measureInWindow((left, top, width, height) =>
      setCorner({ width: left + width, height: top + height }),
    );
    setOpen(true);
  }

  const below = (!actions && bottomHeight) || 12;
  return (
    <FloatingView style={[styles.holder, { paddingBottom: below }]}>
      <TouchArea
        ref={button}
        accessibilityLabel={name}
        aria-expanded={actions ? isOpen : undefined}
        style={styles.round}
        onPress={actions ? open : onPress}
      >
        <IconBadge color={palette.accent} icon={icon} iconSize={20} size={45} style={styles.ring} />
      </TouchArea>
      {actions && (
        <SpeedDial actions={actions} corner={corner} visible={isOpen} onClose={() => setOpen(false)} />
      )}
    </FloatingView>
  );
}

const styles = StyleSheet.create({
  holder: { position: 'absolute', right: 15, bottom: 20 },
  round: { borderRadius: 50 },
  // Sets the green button apart from a green row below it.
  ring: { borderWidth: 2, borderColor: palette.white },
});
