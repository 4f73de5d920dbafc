/*
 * Chooses the quiz line of an issue card from the user's type and the state of the answers. A
 * school gets a count that leads to the attempts, anybody else gets a status or a button that
 * leads to the questions.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import type { Session } from '@/core/session';
import { issuesInstituteId } from '@/core/session/newsletterIds';
import { formatStringRegex } from '@/core/text/wording';
import { colors, fonts, size } from '@/core/theme';
import { FieldLine } from '@/ui/FieldLine';
import { SmallButton } from '@/ui/SmallButton';
import { Touchable } from '@/ui/Touchable';
import type { DailyNewsItem } from '../records';

type QuizLineProps = { issue: DailyNewsItem; session: Session };

/** A reader sees what became of the own answers, a school how many have answered. */
export function QuizLine({ issue, session }: QuizLineProps) {
  const navigation = useNavigation();
  const { id, slug, date, studentClass, qnaSubmitCount = 0, qnaCanidateStatus: status } = issue;

  // A session without a user also takes this branch, as its type is undefined.
  if (session.user?.type !== 'INSTITUTE') {
    // Only 'INITIAL' offers the attempt. Another status is shown in words, and a missing one as a
    // dash, so neither leads to the questions from here.
    if (status !== 'INITIAL') return <FieldLine label="QNA Status" value={status ? formatStringRegex(status) : '-'} />;
    const open = () => navigation.navigate('Qna', { slug, assemblyNewsId: id, studentClass, date, qnaSubmitCount });
    return (
      <FieldLine label="QNA Status">
        <SmallButton label="Attempt" onPress={open} />
      </FieldLine>
    );
  }

  // A missing count has already become 0 above. Zero is plain text without a press, since there
  // would be no attempts to list.
  if (qnaSubmitCount === 0) return <FieldLine label="Appeared" value="0" />;
  // `studentClass` is passed on under the name `studentClasses`, which is what `useAttempts` reads
  // for its classes.
  const open = () =>
    navigation.navigate('NewsletterAppeared', {
      assemblyNewsId: id,
      instituteId: issuesInstituteId(session),
      date,
      studentClasses: studentClass,
    });
  return (
    <FieldLine label="Appeared">
      <Touchable accessibilityLabel={`${qnaSubmitCount} appeared`} hitSlop={12} onPress={open}>
        <Text style={styles.link}>{qnaSubmitCount}</Text>
      </Touchable>
    </FieldLine>
  );
}

const styles = StyleSheet.create({
  link: {
    color: colors.buttonColor,
    fontFamily: fonts.bold,
    fontSize: size.title,
    paddingHorizontal: 4,
    textDecorationLine: 'underline',
  },
});
