let zone: string | undefined;

/** The device's time zone by its IANA name, such as "America/Chicago". Phones take a while to say. */
export function timeZone() {
  return (zone ??= Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC');
}
