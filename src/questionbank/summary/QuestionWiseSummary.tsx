import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { bankUserId } from '@/core/session/questionBankIds';
import { useSession } from '@/core/session/useSession';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { NoQuestions } from '../NoQuestions';
import { BankFilters } from './BankFilters';
import { FilterChoice } from './FilterChoice';
import { QuestionList } from './QuestionList';
import { EVERY, useBankFilter } from './useBankFilter';
import { useQuestions } from './useQuestions';
import { useSchoolChoices } from './useSchoolChoices';

/** The questions of a school. */
export function QuestionWiseSummary() {
  const navigation = useNavigation();
  const { className, subject, selectedFacultyId, facultyDetailsSet } = useParams('QuestionWiseSummary');
  const session = useSession();
  const instituteId = session && bankUserId(session);
  const filter = useBankFilter({ className, subject, facultyId: selectedFacultyId });
  const choices = useSchoolChoices(instituteId, filter.className);
  const list = useQuestions(instituteId, filter);
  // Another class or subject may have other authors.
  const isAsOpened = filter.className === className && filter.subject === subject;
  const faculty = isAsOpened && facultyDetailsSet?.length ? facultyDetailsSet : choices.faculty;

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Question Wise Summary" goBack={navigation.goBack} />
      <BankFilters filter={filter} {...choices}>
        <FilterChoice
          label="Faculty"
          source={choices.classes}
          choices={
            faculty && [
              { value: EVERY, label: 'All Faculties' },
              ...faculty.map(({ userId, userName }) => ({ value: userId, label: userName })),
            ]
          }
          value={filter.facultyId}
          onChange={filter.chooseFaculty}
        />
      </BankFilters>
      <QuestionList
        list={list}
        empty={
          <NoQuestions
            title="No Matching Questions Found "
            text="It seems there are no questions that match your selected filters. Try adjusting the filters or check back later for updated content."
          />
        }
      />
    </ScreenWithPadding>
  );
}
