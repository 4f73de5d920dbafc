import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { AnsweredQuestionCard } from './AnsweredQuestionCard';
import type { AnswerView } from './answerViews';
import { type Candidate, CandidateBand } from './CandidateBand';
import { ImageModal } from './explanation/ImageModal';
import type { AttemptedQuestion, Explanation } from './records';

type AnswerSheetProps<Attempt> = {
  title?: string;
  /** Both are missing where the screen was opened without them. */
  attempt?: Attempt;
  candidate?: Candidate;
  view: AnswerView;
  load: (attempt: Attempt) => Promise<AttemptedQuestion[]>;
};

/** A finished attempt: whose it is, and every question with its result. */
export function AnswerSheet<Attempt extends object>({
  title = '',
  attempt,
  candidate,
  view,
  load,
}: AnswerSheetProps<Attempt>) {
  const navigation = useNavigation();
  const [explained, setExplained] = useState<Explanation>();
  const {
    data: questions,
    failed,
    reload,
  } = useLoad(['answers', attempt], async () => (attempt ? load(attempt) : []), { enabled: attempt !== undefined });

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
        {attempt && !questions && !failed && <Waiting />}
      </ScrollView>
      <ImageModal explanation={explained} onClose={() => setExplained(undefined)} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(12), padding: moderateScale(12) },
});
