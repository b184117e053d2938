import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Sex } from '#/api/records';
import { HelperText } from '#/core/enums/HelperText';
import { openAddress } from '#/core/openAddress';
import { buildSettings } from '#/platform/buildSettings';
import { HtmlPage } from '#/platform/HtmlPage';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import { FieldHelp } from '#/ui/sheets/FieldHelp';
import { SheetHeader } from '#/ui/sheets/SheetHeader';
import { ParentField } from '#/breeding/pickers/ParentField';
import { predictionPage } from './predictionPage';
import { usePrediction } from './usePrediction';

type GeneticPredictionViewProps = {
  /** Without it the owner draws the header. */
  closeModal?: () => void;
};

const sexes: Sex[] = ['buck', 'doe'];

/** What a sheet holds to see which colours the kits of a pair may have. */
export function GeneticPredictionView({ closeModal }: GeneticPredictionViewProps) {
  const { height } = useWindowDimensions();
  const { pair, rows, isLoading, choose } = usePrediction();
  const help = buildSettings.predictionHelp;
  return (
    <>
      {closeModal && (
        <View>
          <SheetHeader right={{ text: 'Cancel', onPress: closeModal }} title="Genetic Prediction" />
          <FieldHelp grabBar style={styles.info} text={HelperText.PredictGenotype} title="Note">
            {!!help && (
              <TouchArea role="link" style={styles.link} onPress={() => void openAddress(help)}>
                <AppText style={styles.linkText}>Learn more</AppText>
              </TouchArea>
            )}
          </FieldHelp>
        </View>
      )}
      <FormFrame isUnguarded as="sheet">
        {sexes.map((sex) => (
          <View key={sex}>
            <ParentField parent={pair[sex]?.breeder} sex={sex} onChoose={choose(sex)} />
            <AppTextInput
              editable={false}
              error={pair[sex]?.genotype === '' ? `Genotype not found please add in this ${sex}` : undefined}
              label="Genotype"
              value={pair[sex]?.genotype ?? ''}
            />
          </View>
        ))}
        {rows !== undefined ? (
          <View style={[styles.page, { height: height / 2 }]}>
            <HtmlPage runsScripts html={predictionPage(rows)} title="Genetic Prediction" />
          </View>
        ) : (
          isLoading && <ProgressIndicator style={styles.spinner} />
        )}
        <AppText style={styles.note}>{`Note: ${HelperText.PredictGenotype}`}</AppText>
      </FormFrame>
    </>
  );
}

const styles = StyleSheet.create({
  info: { position: 'absolute', left: 14, top: 0, bottom: 0, justifyContent: 'center' },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  linkText: { fontSize: 15, color: palette.link },
  page: { marginTop: 20, backgroundColor: palette.white },
  spinner: { marginTop: 30 },
  note: { marginTop: 20, fontSize: 13, lineHeight: 18, color: palette.muted },
});
