import { readUserDate, userDate } from '#/core/dates/userDate';

/** A day of a litter as the server takes it: as the user writes it, or null without one. */
export const sentDay = (day: string | null | undefined) => userDate(readUserDate(day)) || null;
