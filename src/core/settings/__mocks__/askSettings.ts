/** Tests set the account's formats themselves, so this changes none. */
export const askSettings = async () => ({ status: 200, ok: true, data: {} });
export const countAccountSave = () => {};
