let changes = 0;

/**
 * How often the server's records may have changed: it was asked to change something, or the network was away and left
 * unheard what others did. Answers that are older than the last time may be outdated.
 */
export const serverChanges = (): number => changes;

export const countServerChange = (): void => void changes++;
