type WithTemporal = { Temporal?: { Now: { timeZoneId: () => string } } };

let zone: string | undefined;

/**
 * The device's time zone by its IANA name, such as "America/Chicago". Its first formatter of dates takes a device a
 * while, and every start sends a request: `Temporal` knows the zone without one.
 */
export function timeZone() {
  const { Temporal } = globalThis as WithTemporal;
  return (zone ??= Temporal?.Now.timeZoneId() || Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC');
}
