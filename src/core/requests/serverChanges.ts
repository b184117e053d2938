let changes = 0;

/** How often the server was asked to change something. Answers that are older than the last time may be outdated. */
export const serverChanges = (): number => changes;

export const countServerChange = (): void => void changes++;
