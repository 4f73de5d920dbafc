import { StyleSheet, View } from 'react-native';
import { convertToClass } from '@/core/text/classes';
import { plainDate } from '@/core/text/dates';
import { colors, moderateScale } from '@/core/theme';
import { Badges } from '@/ui/Badges';
import { cardLook } from '@/ui/cardLook';
import { FieldLine } from '@/ui/FieldLine';
import { RoundAction } from '@/ui/RoundAction';

import type { QuestionDownloadRecord } from './records';

type DownloadCardProps = { record: QuestionDownloadRecord; onView: () => void; onDownload: () => void };

const SHOWN_TOPICS = 2;

/** A file that was made of questions. */
export function DownloadCard({ record, onView, onDownload }: DownloadCardProps) {
  const { createTime, className, subject, topic, questionIds } = record;
  const hidden = topic.length - SHOWN_TOPICS;
  return (
    <View style={styles.card}>
      <FieldLine label="Created Date:" value={plainDate(createTime) || '-'} />
      <FieldLine label="Class:">
        <Badges texts={className.map(convertToClass)} />
      </FieldLine>
      <FieldLine label="Subject:" value={subject} />
      <FieldLine label="Topics:">
        <Badges texts={[...topic.slice(0, SHOWN_TOPICS), ...(hidden > 0 ? [`+${hidden}`] : [])]} />
      </FieldLine>
      <FieldLine label="Number of Questions:" value={String(questionIds.length)} />
      <View style={styles.actions}>
        <RoundAction glyph="View" label="View the questions" diameter={34} onPress={onView} />
        <RoundAction glyph="Download" label="Download again" diameter={34} onPress={onDownload} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, gap: moderateScale(10), padding: moderateScale(14) },
  actions: {
    borderTopColor: colors.lavenderGray,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: moderateScale(16),
    justifyContent: 'center',
    paddingTop: moderateScale(10),
  },
});
