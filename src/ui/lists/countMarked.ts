/** "1 kit" or "3 kits". Whoever changes marked rows reads how many they are: some may be out of sight. */
export const countMarked = (count: number, thing: string) => `${count} ${thing}${count === 1 ? '' : 's'}`;
