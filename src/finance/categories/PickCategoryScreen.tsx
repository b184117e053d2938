import { useState } from 'react';

import { MasterView } from '#/ui/core/MasterView';
import { Header } from '#/ui/headers/Header';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { LedgerCategoryPicker } from './LedgerCategoryPicker';

/** Narrows the ledger to a category. It stays open, so that others can be tried. */
export function PickCategoryScreen({ navigation, route }: ScreenProps<'PickCategory'>) {
  const { categories, onSelect, ...params } = route.params;
  const [selectedId, setSelectedId] = useState(params.selectedId);
  return (
    <MasterView>
      <LedgerCategoryPicker
        as="screen"
        categories={categories}
        header={<Header navigation={navigation} title="Categories" />}
        selectedId={selectedId}
        onSelect={(category) => {
          setSelectedId(category.id);
          onSelect(category);
        }}
      />
    </MasterView>
  );
}
