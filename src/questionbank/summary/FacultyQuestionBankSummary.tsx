import { useNavigation } from '@react-navigation/native';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import { bankUserId } from '@/core/session/questionBankIds';
import { useSession } from '@/core/session/useSession';
import { transformClassName } from '@/core/text/classes';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { NoQuestions } from '../NoQuestions';
import { getFacultySummary } from './api';
import { BankActions } from './BankActions';
import { CountTable } from './CountTable';
import { CreateButton } from './CreateButton';
import { groupKey, groupName } from './groups';
import { useSeenRows } from './useSeenRows';

/** How many questions a teacher has written for each subject of each class. */
export function FacultyQuestionBankSummary() {
  const navigation = useNavigation();
  const session = useSession();
  const instituteId = session?.user?.instituteId;
  const facultyId = session && bankUserId(session);
  const list = usePagedLoad(
    ['question bank of a teacher', instituteId, facultyId],
    (page) => getFacultySummary({ instituteId, facultyId, page }),
    groupKey,
    { enabled: session !== undefined },
  );
  const hasQuestions = useSeenRows(list.items);

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Question Bank Summary" goBack={navigation.goBack} />
      {hasQuestions && <BankActions hasHistory />}
      <CreateButton user={session?.user} />
      <CountTable
        list={list}
        keyOf={groupKey}
        nameOf={groupName}
        columns={[
          { title: 'Class', share: 0.7, cellOf: ({ className }) => transformClassName(className) },
          { title: 'Subject', share: 1.5, cellOf: ({ subjectName }) => subjectName },
          {
            title: 'Question Count',
            cellOf: ({ questionCount }) => questionCount,
            open: ({ className, subjectName }) =>
              navigation.navigate('FacultyQuestions', { facultyId, className, subject: subjectName }),
          },
        ]}
        empty={
          <NoQuestions
            title="No Questions Found"
            text="You haven’t created any questions yet. Start building your question bank by clicking 'Create Question'."
          />
        }
      />
    </ScreenWithPadding>
  );
}
