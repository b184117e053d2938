/*
 * Loads three lists for the mortality report and keeps the filters they are asked with. The
 * filters are the question given to useCachedRecord, so a changed filter leads to a new round of
 * askForLists, which asks for all three lists. A failed list becomes null instead of failing the
 * round, and that null is later the sign to ask again.
 */
import { useState } from 'react';

import { ReportsService } from '#/api/reports/ReportsService';
import type { BreederMortalityRow, InactiveBreederRow, KitMortalityRow } from '#/api/reports/reports';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { accepted, type Answer } from '#/core/requests/Answer';
import { useOnScreenFocus } from '#/core/hooks/useOnScreenFocus';
import { useOnInvalidate } from '#/core/hooks/useOnInvalidate';
import { noRange, type ReportRange } from '#/reports/range/reportRange';

export type DeathFilter = ReportRange & { cause: string };

type MortalityFilters = { breeders: DeathFilter; kits: DeathFilter; days: string };

/** A list that couldn't be loaded is null, and leaves only its own table empty. */
type MortalityLists = {
  breeders: BreederMortalityRow[] | null;
  kits: KitMortalityRow[] | null;
  inactive: InactiveBreederRow[] | null;
};

const everyDeath: DeathFilter = { ...noRange, cause: '' };
/**
 * Stands in until there is a record. Its lists are empty rather than null, so the check for failed
 * lists finds nothing to reload before the first answer.
 */
const noLists: MortalityLists = { breeders: [], kits: [], inactive: [] };

/**
 * Turns a rejected request or a status from 500 up into null, which counts as not loaded. Any
 * other answer that isn't ok, such as a 404, or whose data is no array gives an empty list, which
 * isn't asked for again.
 */
async function rowsOf<Row>(ask: Promise<Answer<Row[]>>): Promise<Row[] | null> {
  const answer = await ask.catch(() => null);
  if (!answer || answer.status >= 500) return null;
  return answer.ok && Array.isArray(answer.data) ? answer.data : [];
}

/**
 * The requests run one after another, and since rowsOf catches rejections, a failed one doesn't
 * stop the next.
 */
async function askForLists({ breeders, kits, days }: MortalityFilters) {
  return accepted<MortalityLists>({
    breeders: await rowsOf(ReportsService.getBreederMortality(breeders.cause, breeders.from, breeders.to)),
    kits: await rowsOf(ReportsService.getKitMortality(kits.cause, kits.from, kits.to)),
    inactive: await rowsOf(ReportsService.getInactiveBreeder('', days)),
  });
}

const source = { ask: askForLists, recordOf: (lists: MortalityLists) => lists };

/** The rabbits that died and the inactive breeders, each list with its own filters. */
export function useMortality() {
  const [filters, setFilters] = useState<MortalityFilters>({
    breeders: everyDeath,
    kits: everyDeath,
    days: '30',
  });
  const { record, isAsking, reload, reloadIfStale } = useCachedRecord(source, filters);
  useOnScreenFocus(reloadIfStale);
  const lists = record ?? noLists;
  useOnInvalidate(() => Object.values(lists).includes(null) && reload());
  return {
    lists,
    isLoading: isAsking,
    reload,
    filters,
    // Merges at the top level only: a changed kits or breeders filter must come whole, with cause,
    // from and to.
    filter: (changed: Partial<MortalityFilters>) => setFilters((before) => ({ ...before, ...changed })),
  };
}

export type Mortality = ReturnType<typeof useMortality>;
