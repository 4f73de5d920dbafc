import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type ChartSectionProps = {
  title: string;
  /** Looks like a choice of what is shown, which the samples do not have. */
  choice?: string;
  children?: ReactNode;
};

export function ChartSection({ title, choice, children }: ChartSectionProps) {
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {choice && (
        <Touchable style={styles.choice}>
          <Text style={styles.choiceText}>{choice}</Text>
          <AppIcon name="Down-Angle-Arrow_Bold" size={12} color={colors.OldPink} />
        </Touchable>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: moderateScale(16) },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
  choice: {
    alignItems: 'center',
    borderColor: colors.OldPink,
    borderRadius: 20,
    borderWidth: 1,
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  choiceText: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.title },
});
