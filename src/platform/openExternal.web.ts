/** Opens an address beside the app. Rejects when the browser refuses to. Callers check the address first. */
export async function openExternal(address: string): Promise<void> {
  const page = window.open(address, '_blank');
  if (!page) throw new Error('The browser blocked the new page.');
  page.opener = null;
}
