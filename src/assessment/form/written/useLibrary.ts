import { useNavigation } from '@react-navigation/native';
import { useLoad } from '@/core/api/useLoad';
import { getQuestionAdoptionStatus } from '../api';
import type { AssessmentValues } from './assessmentRules';
import { hasSeveralClasses, type Subject } from './subjects';

/** The way to the question library, for a school that has it. */
export function useLibrary(
  instituteId: string | undefined,
  { classes, subject, topics, questions }: AssessmentValues,
  subjects: Subject[],
) {
  const navigation = useNavigation();
  const { data: isOffered } = useLoad(['question library', instituteId], () => getQuestionAdoptionStatus(instituteId), {
    enabled: Boolean(instituteId),
  });

  return {
    /** It is searched by topics, or by subject alone for several classes. */
    libraryLocked: !subject || (topics.length === 0 && !hasSeveralClasses(classes)),
    onLibrary: isOffered
      ? () =>
          navigation.navigate('AssessmentQuestionLibrary', {
            classSectionPairs: classes.map(({ studentClass, sections }) => ({
              class: studentClass,
              selectedSections: sections,
            })),
            aggregatedSubjects: subjects,
            selectedTopicsName: topics.map(({ name }) => name),
            addedQuestions: questions,
            selectedSubjectId: subject?.id,
          })
      : undefined,
  };
}
