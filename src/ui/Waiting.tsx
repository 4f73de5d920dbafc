import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors, moderateScale } from '@/core/theme';

/** Stands where more is on its way. */
export const Waiting = () => <ActivityIndicator size="large" color={colors.OldPink} style={styles.spinner} />;

const styles = StyleSheet.create({
  spinner: { padding: moderateScale(20) },
});
