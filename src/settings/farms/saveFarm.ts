import type { Farm } from '#/api/farms/Farm';
import { farmPages } from '#/api/farms/farmPages';
import { FarmService } from '#/api/farms/FarmService';
import { findListed } from '#/core/records/findListed';
import { readModifyWrite } from '#/core/records/readModifyWrite';

type FarmTexts = Parameters<typeof FarmService.addFarms>[0];

/** Saves a change of a farm, which `change` makes of the record that the server has now. */
export const saveFarm = ({ id }: Farm, change: (newest: Farm) => FarmTexts) =>
  readModifyWrite(
    {
      record: `farm ${id}`,
      ask: () => findListed(id, farmPages, [undefined]),
      send: FarmService.editFarms,
    },
    (newest) => ({ id, ...change(newest) }),
  );
