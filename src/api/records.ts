/** The server's key of a record. Ids of records made on the device are texts, such as "new". */
export type Id = number | string;

/** The server keeps its flags as numbers, and screens compare them so. */
export type Flag = 0 | 1;

export type Sex = 'buck' | 'doe';

/** One page of a list; more pages exist while `current_page` is below `last_page`. */
export type Paged<Row> = {
  data: Row[];
  current_page: number;
  last_page: number;
  total?: number;
};

/** What most writes answer. */
export type Outcome = { status?: boolean | number; success?: boolean; message?: string };
