/** The device's time zone by its IANA name, such as "America/Chicago". */
export function timeZone() {
  return Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC';
}
