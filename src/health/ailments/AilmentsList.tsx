import { useState } from 'react';

import type { Ailment } from '#/api/health/Ailment';
import { HealthService } from '#/api/health/HealthService';
import type { Id } from '#/api/records';
import { QuickActionItemType } from '#/core/enums/buttons';
import { FormSheet } from '#/ui/sheets/FormSheet';
import { HealthList } from '#/health/list/HealthList';
import { ailmentSource } from '#/health/list/healthSource';
import { useHealthRecords } from '#/health/list/useHealthRecords';
import { TreatmentEditorModal } from '#/health/treatments/TreatmentEditorModal';
import { AilmentCard } from './AilmentCard';
import { AilmentEditorModal } from './AilmentEditorModal';

type OpenForm = { name: 'ailment'; ailment?: Ailment } | { name: 'treatment'; ailment: Ailment };

/** The ailments of a breeder, or of the whole rabbitry, where new ones can be added. */
export function AilmentsList({ breederId }: { breederId?: Id }) {
  const records = useHealthRecords(ailmentSource, breederId);
  const [form, open] = useState<OpenForm | null>(null);
  const afterSave = records.list.reload;
  return (
    <>
      <HealthList
        additions={
          breederId === undefined && [
            { itemType: QuickActionItemType.Add, title: 'ADD', onPress: () => open({ name: 'ailment' }) },
          ]
        }
        edits={(ailment) => [
          { icon: 'pencil-alt', label: 'Edit', onPress: () => open({ name: 'ailment', ailment }) },
          { icon: 'medkit', label: 'Add Treatment', onPress: () => open({ name: 'treatment', ailment }) },
        ]}
        records={records}
        remove={HealthService.deleteAilments}
        renderCard={(ailment, handles) => <AilmentCard {...handles} ailment={ailment} />}
      />
      <FormSheet
        draw={(opened, closeModal) =>
          opened.name === 'ailment' ? (
            <AilmentEditorModal
              afterSave={afterSave}
              closeModal={closeModal}
              selectedAilments={opened.ailment}
            />
          ) : (
            <TreatmentEditorModal
              isTreatment
              afterSave={afterSave}
              closeModal={closeModal}
              selectedAilment={opened.ailment}
            />
          )
        }
        height={0.85}
        open={form}
        onClose={() => open(null)}
      />
    </>
  );
}
