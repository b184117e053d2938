/** What a crash report may hold of a record: numbers and flags as they are, and of each text its length alone. */
export const withoutTexts = (record: unknown): unknown =>
  JSON.parse(JSON.stringify(record), (_member, value: unknown) =>
    typeof value === 'string' ? `${value.length} characters` : value,
  );
