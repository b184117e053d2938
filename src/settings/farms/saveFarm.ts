import type { Farm } from '#/api/farms/Farm';
import { FarmService } from '#/api/farms/FarmService';
import { findListed } from '#/core/records/findListed';
import { saveOver } from '#/core/records/saveOver';

type FarmTexts = Parameters<typeof FarmService.addFarms>[0];

const farms = {
  ask: (_: undefined, page: number) =>
    FarmService.getFarms({ page, perPage: 10, order: 'name|asc', searchQuery: '' }),
  pageOf: (answer: { farms?: { data: Farm[]; last_page: number } }) => answer.farms,
};

/** Saves a change of a farm, which `change` makes of the record that the server has now. */
export const saveFarm = ({ id }: Farm, change: (newest: Farm) => FarmTexts) =>
  saveOver(
    {
      record: `farm ${id}`,
      ask: () => findListed(id, farms, [undefined]),
      send: FarmService.editFarms,
    },
    (newest) => ({ id, ...change(newest) }),
  );
