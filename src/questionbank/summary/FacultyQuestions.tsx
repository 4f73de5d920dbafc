import { useNavigation } from '@react-navigation/native';
import { useLoad } from '@/core/api/useLoad';
import { useParams } from '@/core/navigation/useParams';
import { bankUserId } from '@/core/session/questionBankIds';
import { useSession } from '@/core/session/useSession';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { getFacultyClassSubject } from './api';
import { BankFilters } from './BankFilters';
import { QuestionList } from './QuestionList';
import { useBankFilter } from './useBankFilter';
import { useQuestions } from './useQuestions';

/** What a teacher has written. */
export function FacultyQuestions() {
  const navigation = useNavigation();
  const { className, subject, facultyId } = useParams('FacultyQuestions');
  const session = useSession();
  const instituteId = session?.user?.instituteId;
  const ownId = session && bankUserId(session);
  const filter = useBankFilter({ className, subject });
  const list = useQuestions(instituteId, { ...filter, facultyId: facultyId ?? ownId });

  const choices = useLoad(
    ['question bank choices', instituteId, ownId, filter.className],
    () => getFacultyClassSubject({ instituteId, facultyId: ownId, className: filter.className }),
    { enabled: session !== undefined, keepLast: true },
  );
  const { data, outdated } = choices;

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Your Question Bank Summary" goBack={navigation.goBack} />
      <BankFilters
        filter={filter}
        classes={{ ...choices, names: data?.classes }}
        subjects={{ ...choices, names: outdated ? undefined : data?.subjects }}
      />
      <QuestionList list={list} empty={<Notice text="No records to display" />} />
    </ScreenWithPadding>
  );
}
