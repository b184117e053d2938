/** The name under which the system knows the app; people know it by the name in `app.config.ts`. */
export const AppConfig = { name: 'Vorla', displayName: 'Vorla' };
