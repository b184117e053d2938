import type { Ailment } from '#/api/health/Ailment';
import { HealthService } from '#/api/health/HealthService';
import type { Treatment } from '#/api/health/Treatment';
import type { Id, Paged } from '#/api/records';
import { readIsoDay, userDate } from '#/core/dates/userDate';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import { alertRefusal } from '#/core/requests/refusal';
import type { Query } from '#/core/requests/queryStringBuilder';

export type HealthStatus = '' | 'active' | 'cured';

export type HealthQuestion = {
  status: HealthStatus;
  search: string;
  /** The period in which the record has begun, as "YYYY-MM-DD". */
  from: string;
  to: string;
  breederId?: Id;
};

const pageSize = 10;

/** What asks for a record by its name, and then for all. */
export const questionsAbout = ({ name }: { name: string }): HealthQuestion[] =>
  [name, ''].map((search) => ({ status: '', search, from: '', to: '' }));

/** The members in the order in which the server has always got them. */
function queryOf(kind: 'ailment' | 'treatment', question: HealthQuestion, page: number): Query {
  const { status, search, from, to, breederId } = question;
  return {
    [`filters[${kind}_start_date][from]`]: userDate(readIsoDay(from)),
    [`filters[${kind}_start_date][to]`]: userDate(readIsoDay(to)),
    'filters[start_date]': '',
    [`filters[${kind}_status]`]: status,
    query: search,
    perPage: pageSize,
    page,
    sort: 'start_date',
    order: 'asc',
    ...(breederId !== undefined && { breeder_id: breederId }),
  };
}

export const ailmentSource: PagedSource<Ailment, HealthQuestion, { ailments?: Paged<Ailment> }> = {
  pageSize,
  ask: (question, page) => HealthService.getAilments(queryOf('ailment', question, page)),
  pageOf: ({ ailments }) => ailments,
  onRefused: alertRefusal,
};

export const treatmentSource: PagedSource<Treatment, HealthQuestion, { treatments?: Paged<Treatment> }> = {
  pageSize,
  ask: (question, page) => HealthService.getTreatments(queryOf('treatment', question, page)),
  pageOf: ({ treatments }) => treatments,
  onRefused: alertRefusal,
  endThreshold: 2,
};
