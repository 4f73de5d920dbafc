import { StyleSheet, View } from 'react-native';
import { transformClassName } from '@/core/text/classes';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { FieldLine } from '@/ui/FieldLine';
import { AppIcon } from '@/ui/icons/AppIcon';
import { AttachmentButton } from '../AttachmentButton';
import { CountMark } from './CountMark';
import type { QuestionSummaryRow } from './records';

/** Where a question belongs, who can see it, and how often it was tried. */
export function QuestionFacts({ question }: { question: QuestionSummaryRow }) {
  const { isGlobalVisible, attachment } = question;
  return (
    <View style={styles.facts}>
      <FieldLine label="Class:" value={transformClassName(question.className) || '-'} />
      <FieldLine label="Subject:" value={question.subjectName || '-'} />
      <FieldLine label="Topic:" value={question.topicName || '-'} />
      <FieldLine label="Level:" value={question.questionBankLevel || '-'} />
      <FieldLine label="Status:">
        <View role="img" aria-label={isGlobalVisible ? 'Open to all schools' : 'Only for this school'}>
          <AppIcon name={isGlobalVisible ? 'Web_Stroke' : 'Institution'} size={ICON} color={colors.OldPink} />
        </View>
      </FieldLine>
      <FieldLine label="Attempt Count:" value={String(question.attemptCount ?? '-')} />
      <View style={styles.end}>
        <CountMark glyph="Institution" label="In this school" count={question.instituteCount} />
        <CountMark glyph="Web_Stroke" label="In all schools" count={question.globalCount} />
        {Boolean(attachment) && (
          <View style={styles.download}>
            <AttachmentButton address={attachment ?? ''} prefix="Question_Bank_Summary_Attachment" />
          </View>
        )}
      </View>
    </View>
  );
}

const ICON = moderateScale(isTablet ? 10 : 16);

const styles = StyleSheet.create({
  facts: { borderTopColor: colors.lavenderGray, borderTopWidth: 1, gap: 10, paddingTop: 12 },
  end: { alignItems: 'center', flexDirection: 'row', gap: moderateScale(20), minHeight: moderateScale(34) },
  download: { alignItems: 'flex-end', flex: 1 },
});
