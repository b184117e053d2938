import { HelperText } from '#/core/enums/HelperText';
import { TaskTypeField } from '#/ui/fields/TaskTypeField';
import { FormFrame } from '#/ui/forms/FormFrame';
import { TaskIconsNew } from '#/ui/tables/taskIcons';
import { useTaskFields } from './useTaskFields';
import { type TaskFormProps, useTaskForm } from './useTaskForm';

/** What a sheet holds to create a task or to change one. */
export function TaskForm(props: TaskFormProps) {
  const form = useTaskForm(props);
  const { entry, change, isSaving, save } = form;
  const fields = useTaskFields(form, { hasHelp: true });
  return (
    <FormFrame
      as="sheet"
      closing="Cancel"
      save={{ isSaving, onPress: save }}
      title={props.task ? 'Edit Task' : 'Create Task'}
      onClose={props.closeModal}
    >
      {fields.type}
      <TaskTypeField
        chosen={TaskIconsNew.find(({ style }) => style === entry.icon)}
        help={HelperText.CreateTaskType}
        onChange={({ style }) => change({ icon: style })}
      />
      {fields.name}
      {fields.subject}
      {fields.recurring}
      {fields.date}
      {fields.notes}
      {fields.choosers}
    </FormFrame>
  );
}
