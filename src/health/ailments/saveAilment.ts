import type { Ailment } from '#/api/health/Ailment';
import { HealthService } from '#/api/health/HealthService';
import { findListed } from '#/core/records/findListed';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { ailmentSource, questionsAbout } from '#/health/list/healthSource';

/** Saves a change of an ailment, which `change` makes of the record that the server has now. */
export const saveAilment = (ailment: Ailment, change: (newest: Ailment) => Ailment) =>
  readModifyWrite(
    {
      record: `ailment ${ailment.id}`,
      ask: () => findListed(ailment.id, ailmentSource, questionsAbout(ailment)),
      send: (body: Ailment) => HealthService.updateAilments(body, true, ailment.id),
    },
    change,
  );
