/** Opens an address beside the app. Rejects when the browser refuses to. Callers check the address first. */
export async function openExternal(address: string): Promise<void> {
  const page = window.open(address, '_blank');
  if (!page) throw new Error('The browser blocked the new page.');
  page.opener = null;
}

/** Browsers open what they can and don't tell beforehand. */
export async function canOpenExternal(_address: string): Promise<boolean> {
  return true;
}
