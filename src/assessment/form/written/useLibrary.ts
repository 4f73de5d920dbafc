import { useNavigation } from '@react-navigation/native';
import { useLoad } from '@/core/api/useLoad';
import type { Subject } from '@/school/faculty/api';
import { getQuestionAdoptionStatus } from '../api';
import type { AssessmentValues } from './assessmentRules';
import { hasSeveralClasses } from './subjects';

/** Whether a school has the question library; not until that is known. */
export const useHasLibrary = (instituteId: string | undefined) =>
  useLoad(['question library', instituteId], () => getQuestionAdoptionStatus(instituteId), {
    enabled: Boolean(instituteId),
  }).data === true;

/** The way to the question library, for a school that has it. */
export function useLibrary(
  instituteId: string | undefined,
  { classes, subject, topics, questions }: AssessmentValues,
  subjects: Subject[],
) {
  const navigation = useNavigation();
  const isOffered = useHasLibrary(instituteId);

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
