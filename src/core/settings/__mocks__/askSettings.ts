/** An account that nobody has changed. */
export const askSettings = async () => ({ status: 200, ok: true, data: {} });
