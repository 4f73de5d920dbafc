import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';

type FormCardProps = { title?: string; children: ReactNode };

/** One of the white cards that an assessment form consists of. */
export const FormCard = ({ title, children }: FormCardProps) => (
  <View style={styles.card}>
    {title && (
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { ...cardLook, gap: moderateScale(14), padding: moderateScale(16), width: '100%' },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
});
