type WithTemporal = { Temporal?: { Now: { timeZoneId: () => string } } };

let zone: string | undefined;

/**
 * The device's time zone by its IANA name, such as "America/Chicago". Every start needs it for a request, and the first
 * `Intl.DateTimeFormat` is slow to create, so `Temporal` is preferred.
 */
export function timeZone() {
  const { Temporal } = globalThis as WithTemporal;
  return (zone ??= Temporal?.Now.timeZoneId() || Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC');
}
