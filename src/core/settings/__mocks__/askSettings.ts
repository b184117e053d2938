/** The account writes as the test has set it. */
export const askSettings = async () => ({ status: 200, ok: true, data: {} });
export const countAccountSave = () => {};
