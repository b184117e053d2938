/*
 * Prints one record's card with a template picked from a list. The record is settled by the
 * caller, so the chosen template is the only state here. It goes to PrintFrame together with a
 * list of one id, and so a single card takes the same path as a batch.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { CageCardTemplate } from '#/api/cages/CageCardTemplate';
import type { Id } from '#/api/records';
import { AppText } from '#/ui/core/AppText';
import { SubjectName } from '#/ui/core/SubjectName';
import { palette } from '#/ui/core/palette';
import { PagedList } from '#/ui/lists/PagedList';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { CheckRow } from './CheckRow';
import { PrintFrame } from './PrintFrame';
import { useCardTemplates } from './useCardTemplates';

type PrintOneProps = {
  navigation: AppNavigation;
  id: Id;
  /** Whose card it is. */
  name?: string | null;
  /**
   * Selects the templates to list, so it has to match the kind of record that id belongs to.
   */
  type: CageCardTemplate['type'];
};

/** Prints the card of one breeder or litter: only the template is left to choose. */
export function PrintOne({ navigation, id, name, type }: PrintOneProps) {
  const templates = useCardTemplates(type);
  // While this is null the print button stays disabled. The whole template is kept, since printing
  // needs its id for the address and its type, orientation and size for the file name. Rows are
  // compared by id, so the mark survives if the list is loaded again as new objects.
  const [chosen, setChosen] = useState<CageCardTemplate | null>(null);
  return (
    <PrintFrame ids={[id]} navigation={navigation} template={chosen}>
      <SubjectName name={name} style={styles.subject} />
      <PagedList
        oneColumn
        empty="No templates yet!"
        emptyInfo='Add one under "Cage Cards" in the More menu'
        list={templates}
        renderRow={(template) => (
          <CheckRow isChecked={template.id === chosen?.id} role="radio" onPress={() => setChosen(template)}>
            <AppText style={styles.name}>{template.name}</AppText>
          </CheckRow>
        )}
      />
    </PrintFrame>
  );
}

const styles = StyleSheet.create({
  subject: { paddingTop: 16, paddingHorizontal: 16 },
  name: { fontSize: 16, color: palette.text },
});
