/** What is being saved, by forms that may be closed by now. Each resolves with whether the server has it. */
export const savesUnderWay = new Set<Promise<boolean>>();
