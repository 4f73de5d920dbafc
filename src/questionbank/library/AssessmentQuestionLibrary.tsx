import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { LibraryPicker } from './LibraryPicker';

const PAGE = 100;

/** Questions for an assessment, about the topics that it covers. */
export function AssessmentQuestionLibrary() {
  const navigation = useNavigation();
  const {
    classSectionPairs = [],
    aggregatedSubjects = [],
    selectedSubjectId,
    selectedTopicsName = [],
    addedQuestions = [],
  } = useParams('AssessmentQuestionLibrary');

  return (
    <LibraryPicker
      filter={{
        className: classSectionPairs.map((pair) => pair.class),
        subject: aggregatedSubjects.find(({ id }) => id === selectedSubjectId)?.name ?? '',
        topicName: selectedTopicsName,
        pageType: 'ASSIGNMENT',
        size: PAGE,
      }}
      added={addedQuestions}
      onAdd={(libraryQuestions) => navigation.navigate('CreateAssessment', { libraryQuestions }, { pop: true })}
    />
  );
}
