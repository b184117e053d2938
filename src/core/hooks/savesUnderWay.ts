/** The saves under way, also of closed forms. Each resolves with something truthy if the server has accepted it. */
export const savesUnderWay = new Set<Promise<unknown>>();
