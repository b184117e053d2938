/*
 * Lets the user pick a template, narrow down the records that suit it, mark some and print their
 * cards. The template's type decides whether breeders or litters are listed, and the filter and
 * category pickers appear for breeders only. Those choices form the question for useCardRecords;
 * its rows feed the marks, and the ids of the marked rows go to PrintFrame, which prints them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BreederCategory } from '#/api/breeders/BreederCategory';
import type { CageCardTemplate } from '#/api/cages/CageCardTemplate';
import type { Id } from '#/api/records';
import { useBreederCategories } from '#/breeders/categories/useBreederCategories';
import { PrintCageCardFilter } from '#/core/enums/listChoices';
import { palette } from '#/ui/core/palette';
import { OptionsPicker } from '#/ui/fields/OptionsPicker';
import { PagedList } from '#/ui/lists/PagedList';
import { useRowMarks } from '#/ui/lists/useRowMarks';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { PrintFrame } from './PrintFrame';
import { RecordRow } from './RecordRow';
import { useCardRecords } from './useCardRecords';

const { Types: filters, Enum: filterIds } = PrintCageCardFilter;

type PrintBatchProps = {
  navigation: AppNavigation;
  templates: CageCardTemplate[];
  /** The one that the user came from. It can't be exchanged. */
  fixedTemplate?: CageCardTemplate;
};

/** Prints the cards of all the breeders or litters that the user marks. */
export function PrintBatch({ navigation, templates, fixedTemplate }: PrintBatchProps) {
  // A fixed template is only the starting value of this state; what keeps it from changing is the
  // disabled picker below.
  const [template, setTemplate] = useState(fixedTemplate ?? null);
  const [filter, setFilter] = useState<(typeof filters)[number]>(filters[0]);
  const { categories } = useBreederCategories();
  const [chosenCategory, setCategory] = useState<BreederCategory | null>(null);
  // Until the user picks a category, the first one loaded stands in, so the category filter has
  // something to ask for at once.
  const category = chosenCategory ?? categories?.[0];
  // Stays 0 while the categories are loading or if there are none.
  const categoryId = category?.id ?? 0;
  /** As it was at the last choice: a list in sight needs no other one when the categories arrive. */
  const [askedCategory, setAskedCategory] = useState<Id>(categoryId);

  // Also false while no template is chosen, which keeps the breeder pickers hidden.
  const isOfBreeders = template?.type === 'breeder';
  const isOfCategory = filter.id === filterIds.Categories;
  // The category is part of the question even under filters that don't use it, so a change of it
  // would ask for another list. Suppose the categories arrive and the first has id 7: under
  // another filter the question keeps its 0, while under the category filter it follows to 7 at
  // once.
  const records = useCardRecords({
    type: template?.type ?? null,
    filter: filter.id,
    category: isOfCategory ? categoryId : askedCategory,
  });
  const marks = useRowMarks(records.rows);

  return (
    <PrintFrame ids={marks.marked.map(({ id }) => id)} navigation={navigation} template={template}>
      <View style={styles.choices}>
        <View style={styles.fields}>
          <OptionsPicker
            isDisabled={fixedTemplate !== undefined}
            options={templates}
            selectedOption={template}
            title="Template"
            onSelect={(chosen) => {
              // The new template may switch the list between breeders and litters. The filter is
              // kept, so it applies again when the user returns to a breeder template.
              setTemplate(chosen);
              setAskedCategory(categoryId);
            }}
          />
          {isOfBreeders && (
            <OptionsPicker
              options={filters}
              selectedOption={filter}
              title="Show"
              onSelect={(chosen) => {
                setFilter(chosen);
                // The list changes with the filter anyway, so this is the moment to take over the
                // category known by now.
                setAskedCategory(categoryId);
              }}
            />
          )}
          {isOfBreeders && isOfCategory && (
            <OptionsPicker
              options={categories ?? []}
              selectedOption={category}
              title="Category"
              onSelect={setCategory}
            />
          )}
        </View>
      </View>
      {template && (
        <PagedList
          empty={isOfBreeders ? 'No breeders found!' : 'No litters found!'}
          list={records}
          renderRow={(record) => (
            <RecordRow
              isMarked={marks.isMarked(record)}
              record={record}
              onPress={() => marks.toggle(record)}
            />
          )}
        />
      )}
    </PrintFrame>
  );
}

const styles = StyleSheet.create({
  choices: { paddingHorizontal: 16, paddingBottom: 10, backgroundColor: palette.white },
  fields: { alignSelf: 'center', width: '100%', maxWidth: 700 },
});
