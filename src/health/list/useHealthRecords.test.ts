import { act, renderHook } from '@testing-library/react-native';

import { HealthService } from '#/api/health/HealthService';
import { queryStringBuilder } from '#/core/requests/queryStringBuilder';
import { ailmentSource, treatmentSource } from './healthSource';
import { useHealthRecords } from './useHealthRecords';

const page = (number: number) => ({ data: [{ id: number }], current_page: number, last_page: 3 });

function asking(service: 'getAilments' | 'getTreatments', member: string) {
  const queries: string[] = [];
  jest.spyOn(HealthService, service).mockImplementation(async (query) => {
    queries.push(queryStringBuilder(query));
    return { status: 200, ok: true, data: { [member]: page(Number(query.page)) } } as never;
  });
  return queries;
}

afterEach(() => jest.restoreAllMocks());

test('every question starts from the first page, and a further page answers the same question', async () => {
  const queries = asking('getAilments', 'ailments');
  const { result } = renderHook(() => useHealthRecords(ailmentSource));
  const run = (step: (records: typeof result.current) => void) => act(async () => step(result.current));
  await run(() => {});
  await run((records) => records.showStatus('active'));
  await run((records) => records.search('mites'));
  await run((records) => records.search('  '));
  await run((records) => records.list.more());
  await run((records) => records.showPeriod('2026-03-01', ''));
  await run((records) => records.showPeriod('', ''));
  await run((records) => records.cancelSearch());
  await run((records) => records.cancelSearch());
  const question = (from: string, status: string, search: string, number = 1) =>
    `?filters[ailment_start_date][from]=${from}&filters[ailment_start_date][to]=&filters[start_date]=` +
    `&filters[ailment_status]=${status}&query=${search}&perPage=10&page=${number}&sort=start_date&order=asc`;
  expect(queries).toEqual([
    question('', '', ''),
    question('', 'active', ''),
    question('', 'active', 'mites'),
    question('', 'active', 'mites', 2),
    question('03/01/2026', 'active', 'mites'),
    question('', 'active', 'mites'),
    question('', 'active', ''),
    question('', 'active', ''),
  ]);
});

test("a breeder's treatments are asked for by its id", async () => {
  const queries = asking('getTreatments', 'treatments');
  renderHook(() => useHealthRecords(treatmentSource, 4));
  await act(async () => {});
  expect(queries).toEqual([
    '?filters[treatment_start_date][from]=&filters[treatment_start_date][to]=&filters[start_date]=' +
      '&filters[treatment_status]=&query=&perPage=10&page=1&sort=start_date&order=asc&breeder_id=4',
  ]);
});
