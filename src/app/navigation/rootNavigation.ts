import { createNavigationContainerRef } from '@react-navigation/native';

/** The whole app's navigator, for what belongs to no screen. */
export const rootNavigation = createNavigationContainerRef();
