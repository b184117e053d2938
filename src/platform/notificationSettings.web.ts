/** A page can't open the browser's settings for messages. */
export async function openNotificationSettings(): Promise<void> {
  console.info('The browser has its own switch for messages, beside the address of the page');
}
