import { HelperText } from '#/core/enums/HelperText';
import { DayField } from '#/ui/dates/DayField';
import { type RecordTextField, RecordTextFields } from '#/ui/fields/RecordTextFields';
import { AnimalFields } from './AnimalFields';
import type { TreatmentDraft } from './treatmentBodies';
import type { TreatmentForm } from './useTreatmentForm';

type Member = keyof TreatmentDraft['ailment'];

/** Who is ill since when, and with what. */
export function HealthRecordFields({ form }: { form: TreatmentForm }) {
  const { draft, change, errorOf } = form;
  const { ailment, start_date } = draft;
  const missingDate = errorOf(start_date, 'The start date field is required');
  const fields: RecordTextField<Member>[] = [
    {
      key: 'name',
      label: 'Ailments',
      placeholder: 'Enter Ailment Name (e.g. Ear Mites)',
      help: HelperText.CreateTaskName,
      error: errorOf(ailment.name, 'Ailment is mandatory.'),
    },
    {
      key: 'symptom',
      label: 'Symptoms',
      placeholder: 'Describe symptoms (e.g., Head shaking, ear scratching',
      help: HelperText.AilmentSympotoms,
      error: errorOf(ailment.symptom, 'Symptoms is mandatory.'),
    },
    {
      key: 'notes',
      label: 'Notes',
      placeholder: 'Ailments Notes',
      help: HelperText.Notes,
      multiline: true,
      isNewMultiline: true,
    },
  ];
  return (
    <>
      <AnimalFields form={form} />
      <RecordTextFields
        fields={fields}
        record={ailment}
        onChange={(name, text) => change({ ailment: { ...ailment, [name]: text } })}
      />
      <DayField
        day={start_date}
        errorMessage={missingDate}
        isError={Boolean(missingDate)}
        title="Select Date"
        onChange={(day) => change({ start_date: day })}
      />
    </>
  );
}
