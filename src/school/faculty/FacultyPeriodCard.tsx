import { StyleSheet, Text, View } from 'react-native';
import { convertLabels } from '@/core/text/classes';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { FieldLine } from '@/ui/FieldLine';
import type { FacultyPeriod } from './api';

type FacultyPeriodCardProps = { period: FacultyPeriod };

export const FacultyPeriodCard = ({
  period: { startDate, endDate, classSectionSubjectList },
}: FacultyPeriodCardProps) => (
  <View role="article" style={styles.card}>
    <FieldLine label="Start Date" value={startDate} />
    <FieldLine label="End Date" value={endDate} />
    <FieldLine label="Class & Subject">
      <View style={styles.classes}>
        {classSectionSubjectList.map(({ studentClass, subjects }) => (
          <View key={studentClass}>
            <Text style={styles.name}>{convertLabels(studentClass)}</Text>
            <Text style={styles.subjects}>{subjects.map(({ name }) => name).join(', ')}</Text>
          </View>
        ))}
      </View>
    </FieldLine>
  </View>
);

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 8, padding: moderateScale(14) },
  classes: { flex: 1, gap: 6 },
  name: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description, textAlign: 'right' },
  subjects: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'right' },
});
