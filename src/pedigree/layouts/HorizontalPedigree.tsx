import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { AncestorCard } from '#/pedigree/card/AncestorCard';
import { SubjectCard } from '#/pedigree/card/SubjectCard';
import type { Generations } from '#/pedigree/tree/generationsOf';

type PlaceProps = { generations: Generations; generation: number; index: number };

/** A tree that grows to the right: everybody stands at the middle of their own ancestors. */
export const HorizontalPedigree = memo(function HorizontalPedigree({
  generations,
}: {
  generations: Generations;
}) {
  // Eight generations are 255 cards. The oldest follow while the first can already be read and moved.
  const drawn = useDeferredValue(generations, generations.slice(0, 5));
  const subject = drawn[0]?.[0];
  return (
    <View style={styles.tree}>
      {subject && <SubjectCard key={subject.id} entry={subject} />}
      <Parents generation={0} generations={drawn} index={0} />
    </View>
  );
});

/** The parents of the entry at this place, each with all that is known before them. */
function Parents({ generations, generation, index }: PlaceProps) {
  if (generation + 1 >= generations.length) return null;
  const parent = { generations, generation: generation + 1 };
  return (
    <>
      <View style={[styles.stub, generation === 0 && styles.first]} />
      <View>
        <Ancestor {...parent} index={2 * index} />
        <Ancestor {...parent} index={2 * index + 1} />
      </View>
    </>
  );
}

function Ancestor(place: PlaceProps) {
  const entry = place.generations[place.generation]?.[place.index];
  if (!entry) return null;
  return (
    <View style={styles.ancestor}>
      <View style={[styles.elbow, place.index % 2 ? styles.toMother : styles.toFather]} />
      <AncestorCard key={entry.id} entry={entry} />
      <Parents {...place} />
    </View>
  );
}

const line = '#b9c0c4';
const thickness = 5;
const elbowWidth = 20;

const styles = StyleSheet.create({
  tree: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  ancestor: { flexDirection: 'row', alignItems: 'center', paddingLeft: elbowWidth },
  stub: { width: 20, height: thickness, backgroundColor: line },
  first: { marginLeft: 35 },
  // Father and mother each draw their half of the bracket, and may be of different height.
  elbow: { position: 'absolute', left: 0, width: elbowWidth, borderColor: line, borderLeftWidth: thickness },
  toFather: { top: '50%', bottom: 0, borderTopWidth: thickness, borderTopLeftRadius: 15 },
  toMother: { top: 0, bottom: '50%', borderBottomWidth: thickness, borderBottomLeftRadius: 15 },
});
