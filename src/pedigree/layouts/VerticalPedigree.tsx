import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { SmallCard } from '#/pedigree/card/SmallCard';
import type { Generations } from '#/pedigree/tree/generationsOf';
import { isTablet } from '#/platform/device';
import { chainOf } from './chainOf';

/** A tree that grows downwards and is as wide as the screen. Below the grandparents it hangs in four chains. */
export const VerticalPedigree = memo(function VerticalPedigree({
  generations,
}: {
  generations: Generations;
}) {
  const [[subject] = [], parents, grandparents] = generations;
  return (
    <View style={styles.tree}>
      {subject && <SmallCard entry={subject} place="subject" />}
      {parents && <Fork />}
      <View style={styles.row}>
        {parents?.map((parent, side) => (
          <View key={side} style={styles.column}>
            {parent && <SmallCard entry={parent} place="parent" />}
            {grandparents && <Fork />}
            <View style={styles.row}>
              {grandparents &&
                [0, 1].map((half) => <Chain key={half} column={2 * side + half} generations={generations} />)}
            </View>
          </View>
        ))}
      </View>
    </View>
  );
});

/** A grandparent and the cards that hang below it. */
function Chain({ generations, column }: { generations: Generations; column: number }) {
  // Older generations would make the chains of a phone endless.
  const shown = isTablet ? generations : generations.slice(0, 6);
  return (
    <View style={styles.column}>
      {chainOf(shown, column).map((entry, place) => (
        <View key={entry.id} style={styles.link}>
          {place > 0 && <View style={styles.stem} />}
          <SmallCard entry={entry} place="ancestor" />
        </View>
      ))}
    </View>
  );
}

/** From one card to the two below it. */
function Fork() {
  return (
    <View style={styles.fork}>
      <View style={styles.stem} />
      <View style={styles.arch} />
    </View>
  );
}

const line = '#b9c0c4';

const styles = StyleSheet.create({
  tree: { alignItems: 'center', paddingHorizontal: 4, paddingVertical: 10 },
  row: { flexDirection: 'row', alignSelf: 'stretch' },
  column: { flex: 1, alignItems: 'center', paddingHorizontal: 2 },
  link: { alignItems: 'center', maxWidth: '100%' },
  // Each line starts behind the card above it.
  stem: { width: 2, height: 15, marginTop: -10, backgroundColor: line },
  fork: { alignItems: 'center', alignSelf: 'stretch' },
  arch: {
    width: '50%',
    height: 15,
    borderWidth: 2,
    borderBottomWidth: 0,
    borderColor: line,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
  },
});
