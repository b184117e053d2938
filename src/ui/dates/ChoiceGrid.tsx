import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

type ChoiceGridProps<Choice> = {
  choices: readonly Choice[];
  chosen: Choice;
  perRow: number;
  onChoose: (choice: Choice) => void;
};

/** Short choices in rows, such as the months of a year. */
export function ChoiceGrid<Choice extends string | number>({
  choices,
  chosen,
  perRow,
  onChoose,
}: ChoiceGridProps<Choice>) {
  return (
    <View style={styles.grid}>
      {choices.map((choice) => {
        const isChosen = choice === chosen;
        return (
          <TouchArea
            key={choice}
            aria-selected={isChosen}
            style={[styles.cell, { width: `${100 / perRow}%` }]}
            onPress={() => onChoose(choice)}
          >
            <View style={[styles.pill, isChosen && styles.chosen]}>
              <AppText
                fontType={isChosen ? ThemeConstants.HELVETICA_BOLD : undefined}
                style={[styles.text, isChosen && styles.chosenText]}
              >
                {choice}
              </AppText>
            </View>
          </TouchArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'space-evenly' },
  cell: { alignItems: 'center', justifyContent: 'center', height: 48, paddingHorizontal: 4 },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    maxWidth: 120,
    height: 38,
    borderRadius: 19,
  },
  chosen: { backgroundColor: palette.accent },
  text: { fontSize: 16, color: palette.black },
  chosenText: { color: palette.white },
});
