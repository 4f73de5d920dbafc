import { useNavigation } from '@react-navigation/native';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import { useParams } from '@/core/navigation/useParams';
import { bankUserId } from '@/core/session/questionBankIds';
import { useSession } from '@/core/session/useSession';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { getInsFacultyQuestionCount } from './api';
import { CountTable } from './CountTable';
import { EVERY } from './useBankFilter';

/** How many questions each teacher has written for a subject of a class. */
export function FacultyWiseSummary() {
  const navigation = useNavigation();
  const { className = EVERY, subject = EVERY, facultyDetailsSet = [] } = useParams('FacultyWiseSummary');
  const session = useSession();
  const instituteId = session && bankUserId(session);
  const list = usePagedLoad(
    ['question bank teachers', instituteId, className, subject],
    (page) => getInsFacultyQuestionCount({ instituteId, className, subject, page }),
    ({ userId }) => userId,
    { enabled: instituteId !== undefined },
  );

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Faculty Wise Summary" goBack={navigation.goBack} />
      <CountTable
        list={list}
        keyOf={({ userId }) => userId}
        nameOf={({ facultyName = '' }) => facultyName}
        columns={[
          { title: 'Faculty Name', cellOf: ({ facultyName = '' }) => facultyName },
          {
            title: 'Question Count',
            cellOf: ({ questionCount }) => questionCount,
            open: ({ userId }) =>
              navigation.navigate('QuestionWiseSummary', {
                className,
                subject,
                facultyDetailsSet,
                selectedFacultyId: userId,
              }),
          },
        ]}
        keepTitles
        empty={<Notice text="No record to display" />}
      />
    </ScreenWithPadding>
  );
}
