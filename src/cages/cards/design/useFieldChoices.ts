import { CageCardService } from '#/api/cages/CageCardService';
import type {
  CageCardFieldList,
  CageCardSampleRecords,
  CageCardTemplate,
} from '#/api/cages/CageCardTemplate';
import {
  getFiledList,
  getTempleteFirstEntities,
  setFiledList,
  setTempleteFirstEntities,
} from '#/api/LocalCache';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';

const fieldSource: RecordSource<undefined, CageCardFieldList> = {
  read: getFiledList,
  ask: () => CageCardService.getFieldsList(),
  recordOf: (list) => list,
  write: setFiledList,
};

const sampleSource: RecordSource<undefined, CageCardSampleRecords> = {
  read: getTempleteFirstEntities,
  ask: () => CageCardService.getFirstEntities(),
  recordOf: (samples) => samples,
  write: setTempleteFirstEntities,
};

const none = { main: [], table: [] };

/** The fields that a card of this kind may show, and a record of the rabbitry to show them by. */
export function useFieldChoices(type: CageCardTemplate['type']) {
  const fields = useCachedRecord(fieldSource);
  const samples = useCachedRecord(sampleSource);
  const { main, table } = fields.record?.[type] ?? none;
  return {
    main,
    table,
    samples: samples.record,
    isLoading: fields.isLoading || samples.isLoading,
    /** There are no fields to choose from, because they couldn't be loaded. */
    hasFailed: fields.hasFailed && fields.record === null,
    reload() {
      fields.reload();
      samples.reload();
    },
  };
}
