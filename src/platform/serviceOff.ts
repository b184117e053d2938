const told = new Set<string>();

/** An outside service whose key isn't set does nothing. The log says so once. */
export function serviceOff(service: string): void {
  if (told.has(service)) return;
  told.add(service);
  console.info(`${service}: off, since this build has no key for it.`);
}
