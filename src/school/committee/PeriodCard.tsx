import { StyleSheet, Text, View } from 'react-native';
import { convertLabels } from '@/core/text/classes';
import { paddedDate } from '@/core/text/dates';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { FieldLine } from '@/ui/FieldLine';
import type { CommitteePeriod } from './api';

export const PeriodCard = ({ period: { startTime, endTime, studentClass } }: { period: CommitteePeriod }) => (
  <View role="article" style={styles.card}>
    <FieldLine label="Start Date" value={paddedDate(startTime) || '-'} />
    <FieldLine label="End Date" value={paddedDate(endTime) || '-'} />
    <FieldLine label="Class">
      <Text style={styles.classes}>{studentClass.map(convertLabels).join('\n')}</Text>
    </FieldLine>
  </View>
);

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 8, padding: moderateScale(14) },
  classes: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description, textAlign: 'right' },
});
