import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type ProgressIndicatorProps = { size?: 'large' | 'small'; color?: string; style?: StyleProp<ViewStyle> };

export function ProgressIndicator({ size = 'large', color = 'gray', style }: ProgressIndicatorProps) {
  return (
    <View style={[styles.space, style]}>
      <ActivityIndicator color={color} size={size} />
    </View>
  );
}

const styles = StyleSheet.create({ space: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
