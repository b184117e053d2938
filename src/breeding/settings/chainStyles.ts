import { StyleSheet } from 'react-native';

export const chainStyles = StyleSheet.create({
  note: { marginTop: 12, fontSize: 13, lineHeight: 18, color: '#6b6b6b' },
});
