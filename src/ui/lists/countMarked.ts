/** "1 kit" or "3 kits". A form or menu for the marked rows names their number, because some may be out of sight. */
export const countMarked = (count: number, thing: string) => `${count} ${thing}${count === 1 ? '' : 's'}`;
