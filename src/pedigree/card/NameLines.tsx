import { StyleSheet, View } from 'react-native';

import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { useCardHost } from './CardHost';

type NameLinesProps = { entry: PedigreeEntry; isSubject?: boolean };

/** The prefix over the name, each with a line of its own even when there is none. */
export function NameLines({ entry, isSubject = false }: NameLinesProps) {
  const { look } = useCardHost();
  const { ink, onFill } = look.colorsOf(entry.sex);
  return (
    <View style={styles.lines}>
      <AppText
        fontType={ThemeConstants.SF_PRO_DISPLAY}
        numberOfLines={2}
        style={[styles.text, { color: isSubject ? onFill : '#a7a7a7' }]}
      >
        {(look.shows('prefix') && entry.prefix) || '--'}
      </AppText>
      <AppText
        fontType={isSubject ? ThemeConstants.SF_PRO_DISPLAY_BOLD : ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
        numberOfLines={2}
        style={[styles.text, isSubject ? [styles.subject, { color: onFill }] : { color: ink }]}
      >
        {(look.shows('name') && entry.name) || '--'}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { flex: 1 },
  text: { fontSize: 16 },
  subject: { marginTop: 3, fontSize: 20 },
});
