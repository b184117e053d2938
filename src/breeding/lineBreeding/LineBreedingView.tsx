import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { BreederService } from '#/api/breeders/BreederService';
import type { LineBreedingResult } from '#/api/breeders/LineBreedingResult';
import { useSave } from '#/core/hooks/useSave';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { FormButton } from '#/ui/buttons/FormButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { FormFrame } from '#/ui/forms/FormFrame';
import { ParentField } from '#/breeding/pickers/ParentField';
import { Relatedness } from './Relatedness';

const disclaimer =
  'Disclaimer: The relatedness score is a tool for assessing inbreeding risks but does not guarantee the health of offspring. Please consider other health and genetic factors when making breeding decisions.';

/** What a sheet holds to see how closely a buck and a doe are related. */
export function LineBreedingView({ closeModal }: { closeModal: () => void }) {
  const [buck, setBuck] = useState<Breeder>();
  const [doe, setDoe] = useState<Breeder>();
  const [result, setResult] = useState<LineBreedingResult>();
  const { save: evaluate, isSaving: isLoading } = useSave<
    { buck_id: number; doe_id: number },
    LineBreedingResult
  >({ request: BreederService.lineBreedingGet, after: (answer) => setResult(answer ?? undefined) });
  return (
    <FormFrame isUnguarded as="sheet" closing="Cancel" title="Line Breeding" onClose={closeModal}>
      <ParentField parent={buck} sex="buck" onChoose={setBuck} />
      <ParentField parent={doe} sex="doe" onChoose={setDoe} />
      {buck && doe && (
        <FormButton
          isProgress={isLoading}
          progressText="loading..."
          style={styles.button}
          title="Evaluate Pairing"
          onPress={() => void evaluate({ buck_id: buck.id, doe_id: doe.id })}
        />
      )}
      {result ? <Relatedness result={result} /> : isLoading && <ProgressIndicator style={styles.loading} />}
      <AppText style={styles.disclaimer}>{disclaimer}</AppText>
    </FormFrame>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: 24 },
  loading: { flexGrow: 0, flexBasis: 100 },
  disclaimer: {
    marginTop: 24,
    fontSize: 13,
    lineHeight: 18,
    color: palette.muted,
  },
});
