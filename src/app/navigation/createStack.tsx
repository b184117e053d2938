import { enableFreeze } from 'react-native-screens';

// Screens that nobody sees aren't drawn again.
enableFreeze(true);

export { createNativeStackNavigator as createStack } from '@react-navigation/native-stack';
