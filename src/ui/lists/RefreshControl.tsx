/** Lets the user pull a list down to load it anew. */
export { RefreshControl } from 'react-native';
