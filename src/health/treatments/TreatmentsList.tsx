import { useState } from 'react';

import { HealthService } from '#/api/health/HealthService';
import type { Treatment } from '#/api/health/Treatment';
import type { Id } from '#/api/records';
import { QuickActionItemType } from '#/core/enums/buttons';
import { FormSheet } from '#/ui/sheets/FormSheet';
import { HealthList } from '#/health/list/HealthList';
import { treatmentSource } from '#/health/list/healthSource';
import { useHealthRecords } from '#/health/list/useHealthRecords';
import { TreatmentCard } from './TreatmentCard';
import { TreatmentEditorModal } from './TreatmentEditorModal';

type OpenForm = { isTreatment: boolean; selectedTreatment?: Treatment };

/** The treatments of a breeder, or of the whole rabbitry, where new ones can be added. */
export function TreatmentsList({ breederId }: { breederId?: Id }) {
  const records = useHealthRecords(treatmentSource, breederId);
  const [form, open] = useState<OpenForm | null>(null);
  const addition = (title: string, isTreatment: boolean) => ({
    itemType: QuickActionItemType.Add,
    title,
    onPress: () => open({ isTreatment }),
  });
  return (
    <>
      <HealthList
        additions={
          breederId === undefined && [addition('Add Treatment', true), addition('Health Record', false)]
        }
        edits={(treatment) => [
          {
            icon: 'pencil-alt',
            label: 'Edit',
            onPress: () => open({ isTreatment: true, selectedTreatment: treatment }),
          },
        ]}
        records={records}
        remove={HealthService.deleteTreatments}
        renderCard={(treatment, handles) => <TreatmentCard {...handles} treatment={treatment} />}
      />
      <FormSheet
        draw={(opened, closeModal) => (
          <TreatmentEditorModal {...opened} afterSave={records.list.reload} closeModal={closeModal} />
        )}
        height={0.85}
        open={form}
        onClose={() => open(null)}
      />
    </>
  );
}
