import { useMemo, useState } from 'react';

import { RightActionType } from '#/core/enums/headerActions';
import { AppEventBus, EventSubscription } from '#/core/events';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { PromptDialog } from '#/ui/dialogs/PromptDialog';
import { Header } from '#/ui/headers/Header';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import type { CategoryChoice, CategoryPickerParams } from '#/ui/navigation/RootParamList';
import { PickerPanel, type PickerRows } from '#/ui/pickers/PickerPanel';
import { nameCategory } from './nameCategory';
import { useBreederCategories } from './useBreederCategories';

type CategoryPickerProps = ScreenProps<'CategoryPicker' | 'FilterCategoryPicker' | 'KitsPicker'>;

/** Asks for one category, or for one of whatever else its opener has a list of. */
export function CategoryPickerScreen({ navigation, route }: CategoryPickerProps) {
  const { params = {} } = route;
  const Picker = params.categories ? CategoryPicker : LoadedCategoryPicker;
  return <Picker {...params} goBack={navigation.goBack} />;
}

type PickerProps = CategoryPickerParams & Omit<PickerRows<CategoryChoice>, 'rows'> & { goBack: () => void };

function LoadedCategoryPicker(props: PickerProps) {
  const { categories, ...list } = useBreederCategories();
  // `nameCategory` changes the list in place, and the cached one is shared: this is a copy.
  const own = useMemo(() => categories?.slice(), [categories]);
  return (
    <CategoryPicker
      {...props}
      {...list}
      categories={own}
      selectedCategory={props.selectedCategory ?? own?.[0]}
    />
  );
}

function CategoryPicker({
  categories = [],
  selectedCategory,
  showAdd = false,
  headerTitle = 'Categories',
  onSelect,
  goBack,
  ...list
}: PickerProps) {
  const [named, setNamed] = useState<CategoryChoice>();
  const [name, setName] = useState<string>();
  const [isAdding, setAdding] = useState(false);
  const selection = named ?? selectedCategory;

  function choose(category: CategoryChoice | null | undefined) {
    if (category) {
      onSelect?.(category);
      AppEventBus.publish(EventSubscription.BreederCategoryMenu, category);
    }
    goBack();
  }

  function closeDialog() {
    setAdding(false);
    setName(undefined);
  }

  return (
    <PickerPanel
      {...list}
      as="screen"
      empty=""
      emptyInfo={false}
      header={
        <Header
          navigation={{ goBack }}
          rightActions={[
            { type: RightActionType.check, isDisabled: list.isLoading, onPress: () => choose(selection) },
          ]}
          title={headerTitle}
        />
      }
      isChosen={({ id }) => selection != null && String(id) === String(selection.id)}
      label={({ name: label }) => label}
      // The list changes in place, so a new array tells React that it has changed.
      rows={named ? [...categories] : categories}
      search={{ findsBlanks: true }}
      onPick={(category) => choose({ ...category, isSelected: true })}
    >
      {showAdd && (
        <>
          <QuickActionButton onPress={() => setAdding(true)} />
          <PromptDialog
            error={name?.trim() === '' ? 'You must specify Name.' : undefined}
            label="Name"
            title="Create Category"
            value={name ?? ''}
            visible={isAdding}
            onCancel={closeDialog}
            onChangeText={setName}
            onSave={() => {
              setNamed({ ...nameCategory(categories, name ?? '') });
              closeDialog();
            }}
          />
        </>
      )}
    </PickerPanel>
  );
}
