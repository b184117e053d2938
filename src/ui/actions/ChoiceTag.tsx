/*
 * Draws one pressable pill that shows its title and whether it is chosen. It keeps no state of its
 * own: `isChosen` sets the colours and the checked state for screen readers, and a press only
 * calls `onPress`, so the pill looks different once the parent passes another value.
 */
import { StyleSheet } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';

type ChoiceTagProps = {
  title: string;
  role: 'radio' | 'checkbox';
  isChosen: boolean;
  onPress: () => void;
};

/** A choice as short as its name, for rows that wrap. */
export function ChoiceTag({ title, role, isChosen, onPress }: ChoiceTagProps) {
  return (
    <TouchArea
      aria-checked={isChosen}
      role={role}
      style={[styles.tag, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <AppText style={[styles.title, isChosen && styles.chosenTitle]}>{title}</AppText>
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 56,
    height: 44,
    paddingHorizontal: 18,
    borderRadius: 22,
    backgroundColor: '#e3e5e8',
  },
  chosen: { backgroundColor: palette.primary },
  title: { fontSize: 15, color: palette.softText },
  chosenTitle: { color: palette.white },
});
