import { useState } from 'react';

import type { TaskFilter } from '#/state/tasks/TaskQuestion';
import { AppSearchableDropDown } from '#/ui/fields/AppSearchableDropDown';
import { TaskTypeField } from '#/ui/fields/TaskTypeField';
import { FilterSheet } from '#/ui/lists/FilterSheet';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { TaskIconsNew } from '#/ui/tables/taskIcons';

type TaskFilterModalProps = {
  visible: boolean;
  filterOptions: TaskFilter;
  onSubmit: (filter: TaskFilter) => void;
  closeModal: () => void;
};

/** Narrows the task list to a kind of work or a breed. */
export function TaskFilterModal({ visible, closeModal, ...fields }: TaskFilterModalProps) {
  return (
    <BottomSheet height={0.9} visible={visible} onClose={closeModal}>
      {visible && <Fields {...fields} closeModal={closeModal} />}
    </BottomSheet>
  );
}

function Fields({ filterOptions, onSubmit, closeModal }: Omit<TaskFilterModalProps, 'visible'>) {
  const [breed, setBreed] = useState(filterOptions.breed);
  const [subtype, setSubtype] = useState(filterOptions.subtype);
  return (
    <FilterSheet
      applyTitle="Save"
      onApply={() => {
        onSubmit({ breed, subtype });
        closeModal();
      }}
      onCancel={closeModal}
      onReset={() => {
        setBreed('');
        setSubtype('');
      }}
    >
      <TaskTypeField
        chosen={TaskIconsNew.find(({ value }) => value === subtype)}
        height={0.9}
        onChange={({ value }) => setSubtype(value)}
        onClear={() => setSubtype('')}
      />
      <AppSearchableDropDown value={breed} onChangeText={setBreed} />
    </FilterSheet>
  );
}
