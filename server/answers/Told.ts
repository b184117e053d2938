/** Members that an answer writes under other names, or that the app has no use for. */
type Inner = 'weighings' | 'plan_id' | 'breeder_id' | 'butchered' | 'butchered_at';

/** An answer holds every member of the record: the app sends whole records back, and would empty what is missing. */
export type Told<Stored> = Record<string, unknown> & { [Name in Exclude<keyof Stored, Inner>]: unknown };
