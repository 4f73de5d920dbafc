import { useNavigation } from '@react-navigation/native';
import type { QuestionState } from '@/ui/question/useQuestion';

/** Say what a school has to set up first, and lead there. */
export function useSetupQuestions(question: QuestionState) {
  const navigation = useNavigation();
  const leadTo = (route: 'InstitudeProfileEdit' | 'Curriculum', message: string) =>
    question.ask({ message, yesText: 'Update Now', noText: 'Later', onDone: () => navigation.navigate(route) });

  return {
    askForProfile: () => leadTo('InstitudeProfileEdit', 'Please update your profile to proceed'),
    askForCurriculum: () => leadTo('Curriculum', 'Please add some curriculum'),
  };
}
