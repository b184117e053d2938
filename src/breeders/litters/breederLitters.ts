import { BreederService } from '#/api/breeders/BreederService';
import type { Litter } from '#/api/litters/Litter';
import { getBreederLitters, setBreederLitters } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import { LitterSorting } from '#/core/enums/listChoices';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { alertRefusal } from '#/core/requests/refusal';
import { litterFilter } from '#/litters/filters/litterFilter';
import type { LitterFilterOptions } from '#/litters/filters/LitterFilterOptions';
import { litterOrder } from '#/litters/filters/litterOrder';

export type BreederLittersQuestion = {
  breederId: Id;
  isArchived: boolean;
  sorting: LitterSorting;
  filter: LitterFilterOptions;
};

/** Only the list that the tab opens with is kept: another mustn't pass for it at the next opening. */
const isFirst = ({ isArchived, sorting, filter }: BreederLittersQuestion) =>
  !isArchived && sorting === LitterSorting.Enum.AgeAscending && litterFilter.isEmpty(filter);

/** The litters of one breeder, as the device and the server know them. */
export const breederLitters: RecordSource<BreederLittersQuestion, Litter[]> = {
  read: async (question) => (isFirst(question) ? getBreederLitters(question.breederId) : null),
  ask: ({ breederId, isArchived, sorting, filter }) =>
    BreederService.getLittersByBreeder(breederId, {
      ...litterFilter.query(filter),
      order: litterOrder[sorting],
      ...(isArchived && { archived: 1 }),
    }),
  write: (litters, question) => isFirst(question) && setBreederLitters(litters, question.breederId),
  onRefused: alertRefusal,
};
