/*
 * Describes the columns of the three mortality tables for ReportTable. Each list comes from a
 * function that takes the links to the profiles, so the columns settle which cells can be pressed
 * and the caller settles what a press does.
 */
import type { BreederMortalityRow, InactiveBreederRow, KitMortalityRow } from '#/api/reports/reports';
import { readIsoDay, userDate } from '#/core/dates/userDate';
import { FisrtLetterUpper } from '#/core/helpers/FisrtLetterUpper';

import { lastActivity } from './lastActivity';
import type { ReportColumn } from './ReportTable';

type Named = { id: number; name: string };

type ProfileLinks = {
  openBreeder: (breeder: Named) => void;
  openLitter: (litter: { id: number }) => void;
};

/**
 * Keeps the part before the first space, which is the day in a stamp of a day and a time. A
 * missing stamp stays undefined and shows as dashes.
 */
const dayOf = (stamp: string | null | undefined) => stamp?.split(' ')[0];

export const breederColumns = ({ openBreeder }: ProfileLinks): ReportColumn<BreederMortalityRow>[] => [
  { title: 'Name', text: ({ name }) => FisrtLetterUpper(name), open: (row) => () => openBreeder(row) },
  { title: 'ID', text: ({ id }) => id },
  { title: 'Age', text: ({ age }) => age },
  { title: 'Cause of Death', text: ({ death_reason }) => death_reason },
  { title: 'Died On', text: ({ died_at }) => dayOf(died_at) },
];

export function kitColumns({ openBreeder, openLitter }: ProfileLinks): ReportColumn<KitMortalityRow>[] {
  // Makes the column of either parent. Both the text and the link find the breeder through the
  // same function, so the name shown is that of the profile opened.
  const parent = (title: string, of: (kit: KitMortalityRow) => Named | null | undefined) => ({
    title,
    text: (kit: KitMortalityRow) => FisrtLetterUpper(of(kit)?.name),
    open(kit: KitMortalityRow) {
      const found = of(kit);
      // Null for an unknown parent makes the cell plain text instead of a link that leads nowhere.
      return found ? () => openBreeder(found) : null;
    },
  });
  return [
    parent('Doe Name', ({ mother_details }) => mother_details),
    parent('Buck Name', ({ father_details }) => father_details),
    { title: 'Kit ID', text: ({ given_id }) => given_id },
    {
      title: 'Litter ID',
      // The cell shows given_id, but the link goes by the litter's id, which is what the profile
      // is opened with.
      text: ({ litter_details }) => litter_details?.given_id,
      open: ({ litter_details: litter }) => (litter ? () => openLitter(litter) : null),
    },
    { title: 'Cause of Death', text: ({ death_reason }) => death_reason },
    { title: 'Died On', text: ({ updated_at }) => userDate(readIsoDay(dayOf(updated_at))) },
  ];
}

/**
 * The last three columns each work out the last activity anew from the row. A breeder without
 * events reads "N/A", "Since Creation" and "N/A" there.
 */
export const inactiveColumns = ({ openBreeder }: ProfileLinks): ReportColumn<InactiveBreederRow>[] => [
  { title: 'Breeder ID', text: ({ tattoo }) => tattoo, open: (row) => () => openBreeder(row) },
  { title: 'Name', text: ({ name }) => FisrtLetterUpper(name), open: (row) => () => openBreeder(row) },
  { title: 'Date of Last Activity', text: (row) => lastActivity(row).date },
  { title: 'Days Inactive', text: (row) => lastActivity(row).days },
  { title: 'Activity', text: (row) => lastActivity(row).activity },
];
