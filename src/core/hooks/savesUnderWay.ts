/** What is being saved, by forms that may be closed by now. Each resolves with something true if the server has it. */
export const savesUnderWay = new Set<Promise<unknown>>();
