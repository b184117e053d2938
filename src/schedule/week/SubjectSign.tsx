import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';

import type { ScheduleColumn } from './gridColumns';

type SubjectSignProps = {
  column: ScheduleColumn;
  size: number;
  /** What the disc of a litter reads. */
  litter?: string;
};

/** The photo of a breeder, or a disc for the user's own tasks and for a litter. */
export function SubjectSign({ column: { type, subjects }, size, litter = 'L' }: SubjectSignProps) {
  if (type === 'breeder') return <AnimalPhoto image={subjects.breeder?.image} size={size} />;
  const text = type === 'litter' ? litter : 'G';
  return (
    <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
      <AppText
        fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD}
        style={[styles.text, { fontSize: text.length > 1 ? size / 4 : size / 2 }]}
      >
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.primary },
  text: { color: palette.white },
});
