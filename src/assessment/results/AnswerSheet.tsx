import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { colors, moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { AnsweredQuestionCard } from './AnsweredQuestionCard';
import type { AnswerView } from './answerViews';
import { assignmentCompleteQuestionList } from './api';
import { type Candidate, CandidateBand } from './CandidateBand';
import { ImageModal } from './explanation/ImageModal';
import type { Explanation } from './records';

type AnswerSheetProps = {
  /** The assessment's code. */
  title?: string;
  /** Both are missing where the screen was opened without them. */
  attempt?: { assignmentId: string; userId: string | undefined };
  candidate?: Candidate;
  view: AnswerView;
};

/** A finished attempt: whose it is, and every question with its result. */
export function AnswerSheet({ title = '', attempt, candidate, view }: AnswerSheetProps) {
  const navigation = useNavigation();
  const [explained, setExplained] = useState<Explanation>();
  const {
    data: questions,
    failed,
    reload,
  } = useLoad(
    ['answers', attempt],
    () => assignmentCompleteQuestionList({ assignmentId: attempt?.assignmentId, userId: attempt?.userId }),
    { enabled: attempt !== undefined },
  );

  return (
    <ScreenWithPadding>
      <ProfileHeader title={title} goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {candidate && <CandidateBand {...candidate} />}
        {questions?.map((question, place) => (
          <AnsweredQuestionCard
            key={question.id}
            question={question}
            number={place + 1}
            view={view}
            onViewAnswer={() => setExplained(question)}
          />
        ))}
        {(!attempt || questions?.length === 0) && <Notice text="There are no records to display" />}
        {failed && <Notice text="The answers could not be loaded." onRetry={reload} />}
        {attempt && !questions && !failed && <ActivityIndicator size="large" color={colors.OldPink} />}
      </ScrollView>
      <ImageModal explanation={explained} onClose={() => setExplained(undefined)} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(12), padding: moderateScale(12) },
});
