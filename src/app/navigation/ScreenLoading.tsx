import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors } from '@/core/theme';
import { useLasting } from '@/ui/useLasting';

/** Shown while a screen's code arrives: nothing at first, for that mostly takes a moment. */
export const ScreenLoading = () =>
  useLasting(true, 400) && (
    <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors.Highlight} style={styles.spinner} />
  );

const styles = StyleSheet.create({
  spinner: { flex: 1 },
});
