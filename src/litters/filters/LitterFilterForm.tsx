import { useState } from 'react';

import { ParentField } from '#/breeding/pickers/ParentField';
import { DateRangePicker } from '#/ui/dates/DateRangePicker';
import { RecordTextFields } from '#/ui/fields/RecordTextFields';
import { FilterSheet } from '#/ui/lists/FilterSheet';
import { litterFilter } from './litterFilter';
import type { LitterFilterOptions } from './LitterFilterOptions';

export type LitterFilterFormProps = {
  filterOptions: Partial<LitterFilterOptions>;
  onSubmit: (options: LitterFilterOptions) => void;
  closeModal: () => void;
};

const ranges = [
  { key: 'bred', title: 'Bred' },
  { key: 'born', title: 'Born' },
] as const;

const texts = [
  { key: 'id', label: 'ID' },
  { key: 'cage', label: 'Cage' },
  { key: 'prefix', label: 'Prefix' },
] as const;

/** What a sheet holds to narrow a list of litters. The list keeps its filter until this one is applied. */
export function LitterFilterForm({ filterOptions, onSubmit, closeModal }: LitterFilterFormProps) {
  const [options, setOptions] = useState<LitterFilterOptions>({ ...litterFilter.empty(), ...filterOptions });
  const change = (members: Partial<LitterFilterOptions>) =>
    setOptions((before) => ({ ...before, ...members }));
  return (
    <FilterSheet
      onApply={() => {
        onSubmit(options);
        closeModal();
      }}
      onCancel={closeModal}
      onReset={() => setOptions(litterFilter.empty())}
    >
      {(['buck', 'doe'] as const).map((sex) => (
        <ParentField
          key={sex}
          parent={options[sex]}
          sex={sex}
          onChoose={({ id, name, tattoo }) => change({ [sex]: { id, name, tattoo } })}
        />
      ))}
      {ranges.map(({ key, title }) => (
        <DateRangePicker
          key={key}
          isForm
          showArrow
          fromDate={options[key].from}
          title={title}
          toDate={options[key].to}
          onChange={(from, to) => change({ [key]: { from, to } })}
        />
      ))}
      <RecordTextFields fields={texts} record={options} onChange={(key, text) => change({ [key]: text })} />
    </FilterSheet>
  );
}
