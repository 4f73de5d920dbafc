/*
 * Shows one issue as a column of labelled lines: date, classes, quiz, articles and download. The
 * quiz line decides for itself what the session's user gets to see, opening the articles happens
 * here, and a download is passed up to the list. The split date serves as the text shown, as the
 * spoken label and as the date handed to the articles screen.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Session } from '@/core/session';
import { issuesCustomUrl } from '@/core/session/newsletterIds';
import { colors, moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { FieldLine } from '@/ui/FieldLine';
import { RoundAction } from '@/ui/RoundAction';
import type { DailyNewsItem } from '../records';
import { IssueClasses } from './IssueClasses';
import { QuizLine } from './QuizLine';

type IssueCardProps = {
  /**
   * Handed back whole through `onDownload`, so the card need not know which field a download goes
   * by.
   */
  issue: DailyNewsItem;
  session: Session;
  /** Every second card is. */
  tinted: boolean;
  onDownload: (issue: DailyNewsItem) => void;
};

/** A newsletter that has gone out. */
export function IssueCard({ issue, session, tinted, onDownload }: IssueCardProps) {
  const navigation = useNavigation();
  // An issue without a split date gets an empty text, which keeps the labels below from reading
  // "undefined".
  const { id, showSlug, biffurcatedDate: days = '', studentClass } = issue;

  // The school's prefix and `showSlug` are joined with nothing in between, so a separator has to
  // be part of one of them. The button is disabled without a `showSlug`, since the joined text
  // would otherwise end in "undefined".
  const openArticles = () =>
    navigation.navigate('NewsLetterDetails', {
      slug: `${issuesCustomUrl(session)}${showSlug}`,
      date: days,
      assemblyNewsId: id,
      studentClass,
      qnaDetailShow: issue.qnaDetailShow,
      qnaSubmitCount: issue.qnaSubmitCount,
      birthdayWishesShow: issue.birthdayWishesShow,
      announcementShow: issue.announcementShow,
    });

  return (
    <View role="article" aria-label={days} style={[styles.card, tinted && styles.tinted]}>
      <FieldLine label="Date" value={days} />
      <FieldLine label="Class">
        <IssueClasses classes={studentClass} />
      </FieldLine>
      <QuizLine issue={issue} session={session} />
      <FieldLine label="News">
        <RoundAction glyph="View" label={`News of ${days}`} disabled={!showSlug} onPress={openArticles} />
      </FieldLine>
      <FieldLine label="Download">
        <RoundAction glyph="Download" label={`Download ${days}`} onPress={() => onDownload(issue)} />
      </FieldLine>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...cardLook,
    gap: 10,
    marginBottom: moderateScale(12),
    marginHorizontal: moderateScale(12),
    padding: moderateScale(14),
  },
  tinted: { backgroundColor: colors.lavenderGray },
});
