import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

/** What a newsletter's card says, under its name. */
export const CardValue = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.value}>
    <Text style={cardText.label}>{label}</Text>
    {typeof children === 'string' ? <Text style={cardText.value}>{children}</Text> : children}
  </View>
);

export const cardText = {
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  value: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description },
} as const;

const styles = StyleSheet.create({ value: { alignItems: 'flex-start', flex: 1, gap: 4 } });
