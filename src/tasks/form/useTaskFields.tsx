import { useState } from 'react';

import { HelperText } from '#/core/enums/HelperText';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { DayField } from '#/ui/dates/DayField';
import { ChoiceDialog } from '#/ui/dialogs/ChoiceDialog';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { BreederOrLitterPickerScreen } from '#/ui/pickers/BreederOrLitterPickerScreen';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { RecurringTypes, TaskTypesEnum } from '#/ui/tables/taskChoices';
import { breederSubject, litterSubject } from './taskEntry';
import type { TaskFormState } from './useTaskForm';

const typeOf = ({ name }: (typeof TaskTypesEnum)[number]) => name.toLowerCase() as Lowercase<typeof name>;

/** The fields of a task, which the sheet and the screen put in their own order, and what the fields open. */
export function useTaskFields(form: TaskFormState, { hasHelp }: { hasHelp: boolean }) {
  const { entry, change, isLocked, subjectError } = form;
  const [chooser, setChooser] = useState<'type' | 'recurring' | 'subject' | null>(null);
  const close = () => setChooser(null);
  const type = TaskTypesEnum.find((row) => typeOf(row) === entry.type);
  const help = (helperText: string) => (hasHelp ? { infoview: true, helperText } : {});
  const chooserOf = (name: typeof chooser) => ({
    title: 'Type',
    footerButtons: [{ title: 'Cancel', onPress: close }],
    visible: chooser === name,
    onClose: close,
  });
  const picker = { selectedId: entry.subject?.id, closeModal: close };

  return {
    type: (
      <PickerButton
        {...help(HelperText.CreateType)}
        isDisabled={isLocked}
        title="Type"
        value={type?.name}
        onPress={() => setChooser('type')}
      />
    ),
    name: (
      <AppTextInput
        {...help(HelperText.CreateTaskName)}
        error={form.nameError}
        label="Name"
        value={entry.name}
        onChangeText={(name) => change({ name })}
      />
    ),
    subject: entry.type !== 'general' && (
      <PickerButton
        {...help(HelperText.CreateTaskWho)}
        errorMessage={subjectError}
        isDisabled={isLocked}
        isError={Boolean(subjectError)}
        title={type?.name}
        value={entry.subject?.label}
        onPress={() => setChooser('subject')}
      />
    ),
    recurring: (
      <PickerButton
        {...help(HelperText.CreateTaskRecurring)}
        title="Recurring"
        value={RecurringTypes.find(({ id }) => id === entry.recurring)?.name}
        onPress={() => setChooser('recurring')}
      />
    ),
    date: (
      <DayField
        {...help(HelperText.CreateTaskDate)}
        day={entry.date}
        title="Date"
        onChange={(date) => change({ date })}
      />
    ),
    notes: (
      <AppTextInput
        {...help(HelperText.CreateTaskNotes)}
        isNewMultiline
        multiline
        label="Note"
        value={entry.notes}
        onChangeText={(notes) => change({ notes })}
      />
    ),
    choosers: (
      <>
        <ChoiceDialog
          {...chooserOf('type')}
          isChosen={(row) => row === type}
          label={({ name }) => name}
          rows={TaskTypesEnum}
          onPick={(row) => {
            change({ type: typeOf(row), subject: null });
            close();
          }}
        />
        <ChoiceDialog
          {...chooserOf('recurring')}
          isChosen={({ id }) => id === entry.recurring}
          label={({ name }) => name}
          rows={RecurringTypes}
          onPick={({ id }) => {
            change({ recurring: id });
            close();
          }}
        />
        <BottomSheet height={0.85} visible={chooser === 'subject'} onClose={close}>
          {entry.type === 'breeder' ? (
            <BreederOrLitterPickerScreen
              {...picker}
              categoryType="Breeders"
              onSelect={(breeder) => change({ subject: breederSubject(breeder) })}
            />
          ) : (
            <BreederOrLitterPickerScreen
              {...picker}
              categoryType="Litters"
              onSelect={(litter) => change({ subject: litterSubject(litter) })}
            />
          )}
        </BottomSheet>
      </>
    ),
  };
}
