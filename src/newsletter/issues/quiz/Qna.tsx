/*
 * Shows the quiz of an issue and leaves its course to `useQuiz`, which supplies the loaded entry,
 * the submission, the question dialogs and the state of the result. This component decides what is
 * visible: a school gets the way to the attempts, anybody else a way to the own result.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { issuesInstituteId } from '@/core/session/newsletterIds';
import { moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { RoundedButton } from '@/ui/RoundedButton';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { QnaResultModal } from './QnaResultModal';
import { QuizHeader } from './QuizHeader';
import { QuizQuestions } from './QuizQuestions';
import { useQuiz } from './useQuiz';

/** The questions about an issue. A candidate answers them once; everybody else reads them. */
export function Qna() {
  const navigation = useNavigation();
  // The count comes with the route and not from the loaded entry, so a reload leaves it as it was.
  // The defaults let the screen open with these parameters missing.
  const { slug, assemblyNewsId = '', studentClass = [], date, qnaSubmitCount = 0 } = useParams('Qna');
  const quiz = useQuiz(slug);
  const { session, entry } = quiz;
  // While there is no session this is false, so the screen then behaves as it does for a reader.
  const isSchool = session?.user?.type === 'INSTITUTE';
  // An empty object stands for no result yet: without keys the header gets no `onViewResult`, and
  // the modal still receives an object.
  const marks = entry?.marks ?? {};

  // Does nothing without a session, since the institute's id is worked out from it.
  const openAttempts = () =>
    session &&
    navigation.navigate('NewsletterAppeared', {
      assemblyNewsId,
      instituteId: issuesInstituteId(session),
      date,
      studentClasses: studentClass,
    });

  // An undefined entry means waiting. A null one counts as loaded, so the header shows 0 questions
  // and the notice about no records follows. The submit button stands outside the scroll view and
  // stays in reach however long the questions are.
  return (
    <ScreenWithPadding>
      <ProfileHeader title="QNA" goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {quiz.failed && <Notice text="The questions could not be loaded." onRetry={quiz.reload} />}
        {entry === undefined && !quiz.failed && <Waiting />}
        {entry !== undefined && (
          <QuizHeader
            classes={studentClass}
            questionCount={entry?.questions.length ?? 0}
            attempts={isSchool && qnaSubmitCount > 0 ? { count: qnaSubmitCount, open: openAttempts } : undefined}
            onViewResult={!isSchool && Object.keys(marks).length > 0 ? quiz.openResult : undefined}
          />
        )}
        {quiz.lacksResult && (
          <Notice text="Your answers have been submitted. The result is not there yet." onRetry={quiz.loadResult} />
        )}
        {entry !== undefined && !entry?.questions.length && <Notice text="There are no records to display" />}
        <QuizQuestions quiz={quiz} />
      </ScrollView>
      {quiz.canSubmit && (
        <View style={styles.submit}>
          <RoundedButton label="Submit" onPress={quiz.submit} />
        </View>
      )}
      <QuestionDialogs question={quiz.question} />
      <QnaResultModal isModalVisible={quiz.resultOpen} closeModal={quiz.closeResult} data={marks} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(12), padding: moderateScale(12) },
  submit: { padding: moderateScale(12) },
});
