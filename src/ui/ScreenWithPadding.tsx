import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';

/** The outer frame of a screen: side margins on tablets, none on phones. */
export function ScreenWithPadding({ children }: { children: ReactNode }) {
  return <View style={styles.screen}>{children}</View>;
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.lightGray, flex: 1, paddingHorizontal: isTablet ? moderateScale(30) : 0 },
});
