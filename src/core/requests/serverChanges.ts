let changes = 0;

/**
 * How often the server's records may have changed: after each request for a change, and when the network was away and
 * others may have changed something. Data that was loaded before the last time may be outdated.
 */
export const serverChanges = (): number => changes;

export const countServerChange = (): void => void changes++;
