import { HealthService } from '#/api/health/HealthService';
import type { Treatment, TreatmentBody } from '#/api/health/Treatment';
import { findListed } from '#/core/records/findListed';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { questionsAbout, treatmentSource } from '#/health/list/healthSource';

/** Saves a change of a treatment, which `change` makes of the record that the server has now. */
export const saveTreatment = (treatment: Treatment, change: (newest: Treatment) => TreatmentBody) =>
  readModifyWrite(
    {
      record: `treatment ${treatment.id}`,
      ask: () => findListed(treatment.id, treatmentSource, questionsAbout(treatment)),
      send: (body: TreatmentBody) => HealthService.updateTreatments(body, treatment.id),
    },
    change,
  );
