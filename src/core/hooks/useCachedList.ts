import { useMemo } from 'react';

import type { Question } from './Question';
import type { RecordSource } from './RecordLoader';
import { useCachedRecord } from './useCachedRecord';

/** Where a picker gets its rows. Define it outside the component: the rows are made anew for another source. */
export type ListSource<Key, Row, Record, Data = Record> = RecordSource<Key, Record, Data> & {
  /** What the picker offers of the record, in its order. */
  toRows: (record: Record) => Row[];
};

const noRows: never[] = [];

/** The whole list of a picker, from the device and the server. */
export function useCachedList<Key, Row, Record, Data = Record>(
  source: ListSource<Key, Row, Record, Data>,
  ...key: Question<Key>
) {
  const { record, ...loaded } = useCachedRecord(source, ...key);
  const { toRows } = source;
  const rows: Row[] = useMemo(() => (record === null ? noRows : toRows(record)), [record, toRows]);
  return { ...loaded, rows };
}
