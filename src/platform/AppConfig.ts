/** What the app is called among the components of a phone's system. */
export const AppConfig = { name: 'Vorla', displayName: 'Vorla' };
