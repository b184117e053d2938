/** How dates are most likely written where the device is. */
export const dateFormatOf = (zone: string) => (/America|US/.test(zone) ? 'US' : 'INT');
