import { enableFreeze } from 'react-native-screens';

// Freezes covered screens: they aren't rendered until they are shown again.
enableFreeze(true);

export { createNativeStackNavigator as createStack } from '@react-navigation/native-stack';
