import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { FormScroll } from './form/FormScroll';

type DialogCardProps = {
  /** Scrolls when it is taller than the screen. */
  children: ReactNode;
  /** Stay in reach below it. */
  buttons: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function DialogCard({ children, buttons, style }: DialogCardProps) {
  return (
    <View style={[styles.card, style]}>
      <FormScroll fitContent style={styles.content}>
        {children}
      </FormScroll>
      <View style={styles.buttons}>{buttons}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 20,
    gap: moderateScale(16),
    maxHeight: '85%',
    maxWidth: '90%',
    padding: moderateScale(20),
  },
  content: { alignItems: 'center', gap: moderateScale(10) },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 20, justifyContent: 'center' },
});
