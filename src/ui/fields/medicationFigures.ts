import { checkFigures } from '#/core/figures/checkFigures';
import { readFigure } from '#/core/figures/readFigure';
import type { Medication } from './MedicationFields';

const figures = ['dosage_value', 'weight_value', 'schedule_value', 'withdrawal_value'] as const;

/** Whether the figures that the user has typed can be read; otherwise the user is told. */
export const checkMedication = (typed: Partial<Medication>, before?: Partial<Medication>) =>
  checkFigures('measure', ...figures.map((name) => (typed[name] === before?.[name] ? '' : typed[name])));

/** The medication with figures as the server reads them. Unreadable ones came from the server, and stay. */
export function readMedication<Typed extends Partial<Medication>>(typed: Typed): Typed {
  const read = figures.flatMap((name) =>
    typed[name] === undefined ? [] : [[name, readFigure(typed[name], 'measure') ?? typed[name]]],
  );
  return { ...typed, ...Object.fromEntries(read) };
}
