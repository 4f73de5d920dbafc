/*
 * Shows one reporter as a card: the person on top, then the reason and the time of the report. A
 * report without a reason keeps its date and drops the reason line.
 */
import { StyleSheet, Text, View } from 'react-native';
import { convertUnderscoreToSpace, formatStringRegex } from '@/core/text/wording';
import { colors, fonts, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { PersonRow } from '@/ui/PersonRow';
import { DateLine } from '../../posts/lists/DateLine';
import type { ReporterEntry } from '../api';

/** Who has made a report, when and why. */
export const ReporterCard = ({ reporter }: { reporter: ReporterEntry }) => (
  <View role="article" style={styles.card}>
    <PersonRow photo={reporter.profileImage} name={reporter.username} type={formatStringRegex(reporter.type)} />
    <View style={styles.report}>
      {reporter.reason && (
        <Text style={styles.reason}>
          {'Reason: '}
          <Text style={styles.words}>{convertUnderscoreToSpace(reporter.reason).toLowerCase()}</Text>
        </Text>
      )}
      <DateLine time={reporter.createTime} />
    </View>
  </View>
);

/**
 * The reason arrives at `words` in small letters and is capitalized by the style, so "SPAM" reads
 * "Spam". Capitalizing alone would leave the other letters as they came.
 */
const styles = StyleSheet.create({
  card: cardLook,
  report: { gap: 6, paddingBottom: 12, paddingHorizontal: 12 },
  reason: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  words: { color: colors.primaryBlack, fontFamily: fonts.medium, textTransform: 'capitalize' },
});
