const comparable = (value: unknown) => (typeof value === 'string' ? value.toLowerCase() : value) as number;

/** Orders records by one member, texts whatever their case. Records without the member keep their place. */
export function SortBy<Member extends string>(member: Member, order: 'asc' | 'desc' = 'asc') {
  return (one: Partial<Record<Member, unknown>>, other: Partial<Record<Member, unknown>>) => {
    if (!Object.hasOwn(one, member) || !Object.hasOwn(other, member)) return 0;
    const [a, b] = [comparable(one[member]), comparable(other[member])];
    const ascending = Number(a > b) - Number(a < b);
    return order === 'desc' ? -ascending : ascending;
  };
}
