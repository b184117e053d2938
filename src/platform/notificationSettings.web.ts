/** A browser keeps them to itself, behind the lock beside the address. */
export async function openNotificationSettings(): Promise<void> {
  console.info('The browser has its own switch for messages, beside the address of the page');
}
