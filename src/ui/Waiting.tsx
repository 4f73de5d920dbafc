import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors, moderateScale } from '@/core/theme';

/** Stands where more is on its way. */
export const Waiting = ({ color = colors.OldPink }: { color?: string }) => (
  <ActivityIndicator accessibilityLabel="Loading" size="large" color={color} style={styles.spinner} />
);

const styles = StyleSheet.create({
  spinner: { padding: moderateScale(20) },
});
