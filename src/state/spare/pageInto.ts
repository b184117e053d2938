export type StorePage = { rows: object[]; page: number; totalPageCount: number };

/** Puts a page's rows behind those of the pages before it, and its figures beside them. */
export const pageInto =
  (list: string) =>
  (state: Record<string, unknown>, { rows, page, ...figures }: StorePage) => ({
    [list]: page > 1 ? [...((state[list] as object[] | undefined) ?? []), ...rows] : rows,
    ...figures,
  });
