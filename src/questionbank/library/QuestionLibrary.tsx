import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { LibraryPicker } from './LibraryPicker';

/** More than there are about one topic. */
const ALL = 500;

/** Questions for a question bank, about its topic. */
export function QuestionLibrary() {
  const navigation = useNavigation();
  const {
    selectedClass = '',
    selectedSubject = '',
    selectedTopic = '',
    addedQuestions = [],
  } = useParams('QuestionLibrary');

  return (
    <LibraryPicker
      filter={{
        className: [selectedClass],
        subject: selectedSubject,
        topicName: [selectedTopic],
        pageType: 'QUESTION_BANK',
        size: ALL,
      }}
      added={addedQuestions}
      onAdd={(libraryQuestions) => navigation.navigate('CreateQustionBank', { libraryQuestions }, { pop: true })}
    />
  );
}
