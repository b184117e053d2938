import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** How long ago a moment is, in words: "5 hours", "a day". */
export const timeSince = (moment: Date) => dayjs(moment).fromNow(true);
