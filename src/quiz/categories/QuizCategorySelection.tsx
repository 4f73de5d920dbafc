import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { quizUserId } from '@/core/session';
import { QuizCategories } from './QuizCategories';

const readers = { shownOf: quizUserId, changedOf: quizUserId };

/** Before the first quiz; leads on to its articles. */
export function QuizCategorySelection() {
  const navigation = useNavigation();
  const { switchNew } = useParams('QuizCategory');

  return (
    <QuizCategories
      readers={readers}
      note="You can change your choice later from your Profile Settings "
      onRestarted={() => navigation.navigate('QuizNews', { newsItemId: '', switchNew })}
    />
  );
}
