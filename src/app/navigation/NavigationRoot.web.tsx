/** Without what the library adds for addresses and page titles, of which the app has one each. */
export { BaseNavigationContainer as NavigationRoot } from '@react-navigation/native';
