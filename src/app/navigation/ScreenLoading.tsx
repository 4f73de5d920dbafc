import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors } from '@/core/theme';

const PATIENCE = 400;

/** Shown while a screen's code arrives: nothing at first, for that mostly takes a moment. */
export function ScreenLoading() {
  const [late, setLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return late && <ActivityIndicator size="large" color={colors.Highlight} style={styles.spinner} />;
}

const styles = StyleSheet.create({
  spinner: { flex: 1 },
});
