import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { MinimumReadPrompt } from '../MinimumReadPrompt';
import { useTodaysQuiz } from '../useTodaysQuiz';
import { QuizItem } from './QuizItem';
import { ReadingControls } from './ReadingControls';
import { useMinimumRead } from './useMinimumRead';
import { useQuizCards } from './useQuizCards';
import { useQuizRights } from './useQuizRights';
import { useReturnOnLeaving } from './useReturnOnLeaving';

/** The articles of the daily quiz, to be read before it. */
export function QuizNews() {
  const navigation = useNavigation();
  const { newsItemId, switchNew, changeUser } = useParams('QuizNews');
  const { quiz } = useTodaysQuiz();
  const { cards, card, number, readCount, handlePrevious, handleNext } = useQuizCards(newsItemId);
  const { isEligible, toggleSwitch, isVisitor } = useQuizRights(quiz);
  const min = quiz?.min_question ?? 0;
  const prompt = useMinimumRead(isEligible && quiz !== null && readCount === min);
  useReturnOnLeaving(changeUser);

  const listen = () =>
    navigation.navigate('newsAudioList', { data: cards, quizData: card, min, quizEligibility: isEligible, switchNew });

  const takeQuiz = () => {
    prompt.close();
    navigation.navigate('QuizSelection', { isEligible });
  };

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Quiz Articles" goBack={navigation.goBack} />
      <View style={styles.article}>
        {card && (
          <QuizItem quizData={card} number={number} count={cards.length} onListen={toggleSwitch ? listen : undefined} />
        )}
        {!quiz?.data.length && <Notice text="No articles available" />}
      </View>
      <ReadingControls
        onPrevious={handlePrevious}
        onNext={handleNext}
        onViewStatus={() => navigation.navigate('QuizSelection', { isEligible, switchNew })}
      />
      {readCount < min && !isVisitor && (
        <Text role="status" style={styles.hint}>
          {min - readCount} more cards need to be read before continuing the quiz
        </Text>
      )}
      <MinimumReadPrompt visible={prompt.visible} continueReading={prompt.close} takeQuiz={takeQuiz} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  article: { backgroundColor: colors.primaryWhite, flex: 1 },
  hint: {
    backgroundColor: colors.primaryWhite,
    color: colors.dimGray,
    fontFamily: fonts.medium,
    fontSize: size.mediumText,
    paddingBottom: moderateScale(10),
    paddingHorizontal: moderateScale(16),
    textAlign: 'center',
  },
});
