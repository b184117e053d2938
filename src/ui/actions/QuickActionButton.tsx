import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, type View } from 'react-native';

import { QuickActionType } from '#/core/enums/buttons';
import { IconBadge } from '#/ui/buttons/IconBadge';
import { FloatingView } from '#/ui/core/FloatingView';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { FootShade } from './FootShade';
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
  /** What scrolls below it has no buttons of its own, and may be seen up to the foot of the screen. */
  hasPlainGround?: boolean;
  /** The colour of the screen, "#rrggbb", into which its content fades above the button. */
  ground?: string;
};

/** The floating button in the bottom right corner of a screen. */
export function QuickActionButton({
  actions,
  onPress,
  bottomHeight,
  actiontype = QuickActionType.Add,
  hasPlainGround = false,
  ground = '#f6f6f6',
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
    <>
      <FloatingView style={[styles.holder, { paddingBottom: below }]}>
        <TouchArea
          ref={button}
          accessibilityLabel={name}
          aria-expanded={actions ? isOpen : undefined}
          style={styles.round}
          onPress={actions ? open : onPress}
        >
          <IconBadge color={palette.accent} icon={icon} iconSize={20} size={45} />
        </TouchArea>
        {actions && (
          <SpeedDial actions={actions} corner={corner} visible={isOpen} onClose={() => setOpen(false)} />
        )}
      </FloatingView>
      {!hasPlainGround && <FootShade ground={ground} height={below + 80} />}
    </>
  );
}

const styles = StyleSheet.create({
  holder: { position: 'absolute', right: 15, bottom: 20, zIndex: 1 },
  round: { borderRadius: 50 },
});
