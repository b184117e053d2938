import { useState } from 'react';

import type { Id } from '#/api/records';
import { HelperText } from '#/core/enums/HelperText';
import { checkFigures } from '#/core/figures/checkFigures';
import { readFigure } from '#/core/figures/readFigure';
import type { BreedChainItem } from '#/core/settings/BreedChain';
import { AppText } from '#/ui/core/AppText';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { TaskTypeField, type TaskTypeRow } from '#/ui/fields/TaskTypeField';
import { FormFrame } from '#/ui/forms/FormFrame';
import { getTaskIcon, TaskIconsNew } from '#/ui/tables/taskIcons';

import { chainStyles } from './chainStyles';

type ChainTaskItemFormProps = {
  /** The task to change; without one the form makes a task. */
  task?: BreedChainItem | null;
  chainId: Id;
  afterSave: (item: BreedChainItem, chainId: Id, isEdited: boolean) => void;
  closeModal: () => void;
};

const isBlank = (text: string) => text.trim() === '';

/** What a sheet holds to make a task of a chain or to change one. The host decides what is saved. */
export function ChainTaskItemForm({ task, chainId, afterSave, closeModal }: ChainTaskItemFormProps) {
  const [name, setName] = useState(task?.name ?? '');
  const [days, setDays] = useState(String(task?.days ?? ''));
  const [type, setType] = useState<TaskTypeRow | undefined>(() =>
    task ? getTaskIcon(TaskIconsNew, task.icon) : undefined,
  );
  const [showsErrors, setShowsErrors] = useState(false);

  const errors = {
    type: task || type ? undefined : 'You must specify Task Type.',
    name: isBlank(name) ? 'You must specify Name.' : undefined,
    days: isBlank(days) ? 'You must specify Days.' : undefined,
  };

  function save() {
    const icon = task?.icon ?? type?.style;
    const isIncomplete = Object.values(errors).some(Boolean) || !icon;
    setShowsErrors(isIncomplete);
    if (isIncomplete || !checkFigures('count', days)) return;
    const item = { id: task?.id ?? `new_${Date.now()}`, name, days: Number(readFigure(days, 'count')), icon };
    afterSave(item, chainId, Boolean(task));
    closeModal();
  }

  return (
    <FormFrame
      as="sheet"
      save={{ isSaving: false, onPress: save }}
      title={`${task ? 'Edit' : 'New'} Task Item`}
      onClose={closeModal}
    >
      <TaskTypeField
        chosen={type}
        error={showsErrors ? errors.type : undefined}
        help={HelperText.TaskTemplateTaskIcon}
        isLocked={Boolean(task)}
        onChange={setType}
        onClear={() => setType(undefined)}
      />
      <AppTextInput
        infoview
        error={showsErrors ? errors.name : undefined}
        helperText={HelperText.TaskTemplateName}
        label="Name"
        value={name}
        onChangeText={(text) => {
          setName(text);
          setShowsErrors(isBlank(text));
        }}
      />
      <AppTextInput
        infoview
        error={showsErrors ? errors.days : undefined}
        helperText={HelperText.TaskTemplateDays}
        keyboardType="number-pad"
        label="Days"
        value={days}
        onChangeText={(text) => {
          setDays(text);
          setShowsErrors(isBlank(text));
        }}
      />
      <AppText style={chainStyles.note}>
        Days refers to how many days should pass from the beginning of the template until this task is due.
      </AppText>
    </FormFrame>
  );
}
