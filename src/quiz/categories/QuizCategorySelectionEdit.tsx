import { useNavigation } from '@react-navigation/native';
import { quizCategoriesUserId, quizSettingsUserId } from '@/core/session';
import { QuizCategories } from './QuizCategories';

const readers = { shownOf: quizCategoriesUserId, changedOf: quizSettingsUserId };

/** The same from the settings of the account. */
export function QuizCategorySelectionEdit() {
  const navigation = useNavigation();
  return <QuizCategories readers={readers} onRestarted={navigation.goBack} />;
}
