import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppRadioButton } from '#/ui/actions/AppRadioButton';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { useInsets } from '#/ui/core/useInsets';
import { DateRangePicker } from '#/ui/dates/DateRangePicker';
import { RecordTextFields } from '#/ui/fields/RecordTextFields';
import { FilterSheet } from '#/ui/lists/FilterSheet';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import type { BreederFilter } from '#/ui/tables/BreederFilter';
import { emptyFilter } from './emptyFilter';

const texts = [
  { key: 'breed', label: 'Breed' },
  { key: 'cage', label: 'Cage' },
  { key: 'color', label: 'Color' },
  { key: 'prefix', label: 'Prefix' },
] as const;

const sexes = [
  { isDoe: 'Does', label: 'Doe' },
  { isDoe: 'Bucks', label: 'Buck' },
] as const;

/** Narrows the list of breeders. The list keeps its filter until this one is applied. */
export function FiltersNewScreen({ navigation, route }: ScreenProps<'FiltersNew'>) {
  const [{ filterOptions, onSubmit }] = useState(route.params);
  const [filter, setFilter] = useState(filterOptions);
  const change = (members: Partial<BreederFilter>) => setFilter((before) => ({ ...before, ...members }));
  const insets = useInsets();
  const { category, status } = filter;

  function submit(submitted: BreederFilter) {
    onSubmit(submitted);
    navigation.goBack();
  }

  return (
    <MasterView>
      <View style={[styles.band, { height: Math.max(insets.top, 10) }]} />
      <FilterSheet
        onApply={() => submit(filter)}
        onCancel={navigation.goBack}
        onReset={() => submit(emptyFilter())}
      >
        <RecordTextFields fields={texts} record={filter} onChange={(key, text) => change({ [key]: text })} />
        <DateRangePicker
          isForm
          showArrow
          fromDate={filter.bornFrom}
          title="Born"
          toDate={filter.bornTo}
          onChange={(bornFrom, bornTo) => change({ bornFrom, bornTo })}
        />
        <DateRangePicker
          isForm
          showArrow
          fromDate={filter.acquiredFrom}
          title="Acquired"
          toDate={filter.acquiredTo}
          onChange={(acquiredFrom, acquiredTo) => change({ acquiredFrom, acquiredTo })}
        />
        <PickerButton
          title="Status"
          value={status.name}
          onPress={() =>
            navigation.navigate('StatusPickerBreeder', {
              selectedId: status.id,
              onSelect: (chosen) => change({ status: chosen }),
            })
          }
        />
        <View accessibilityLabel="Sex" role="radiogroup" style={styles.sex}>
          <AppText style={styles.caption}>Sex</AppText>
          {sexes.map(({ isDoe, label }) => (
            <AppRadioButton
              key={isDoe}
              checked={filter.isDoe === isDoe}
              label={label}
              onToggle={() => change({ isDoe })}
            />
          ))}
        </View>
        <PickerButton
          title="Category"
          value={category ? category.name : ''}
          onPress={() =>
            navigation.navigate('CategoryPicker', {
              selectedCategory: category || undefined,
              showAdd: false,
              onSelect: (chosen) => change({ category: chosen }),
            })
          }
        />
      </FilterSheet>
    </MasterView>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: palette.primary },
  sex: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 52, marginTop: 8 },
  caption: { flex: 1, fontSize: 16, color: palette.muted },
});
