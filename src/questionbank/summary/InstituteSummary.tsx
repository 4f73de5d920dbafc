import { useNavigation } from '@react-navigation/native';
import { bankUserId } from '@/core/session/questionBankIds';
import { useSession } from '@/core/session/useSession';
import { transformClassName } from '@/core/text/classes';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { PromotionScreen } from '@/ui/promotion/PromotionScreen';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { BankActions } from './BankActions';
import { BankFilters } from './BankFilters';
import { CountTable } from './CountTable';
import { groupKey, groupName } from './groups';
import type { InstituteSummaryRow } from './records';
import { useInstituteSummary } from './useInstituteSummary';
import { useSeenRows } from './useSeenRows';

/** How many questions a school has for each subject of each class, and from how many teachers. */
export function InstituteSummary() {
  const navigation = useNavigation();
  const session = useSession();
  const instituteId = session && bankUserId(session);
  const { filter, choices, list, hasFiles } = useInstituteSummary(instituteId);
  const hasQuestions = useSeenRows(list.items);

  const open = (screen: 'FacultyWiseSummary' | 'QuestionWiseSummary') => (row: InstituteSummaryRow) =>
    navigation.navigate(screen, {
      className: row.className,
      subject: row.subjectName,
      facultyDetailsSet: row.facultyDetailsSet,
    });

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Question Bank Summary" goBack={navigation.goBack} />
      {hasQuestions && (
        <>
          <BankActions hasHistory={hasFiles} />
          <BankFilters filter={filter} {...choices} />
        </>
      )}
      <CountTable
        list={list}
        keyOf={groupKey}
        nameOf={groupName}
        columns={[
          { title: 'Class', share: 0.7, cellOf: ({ className }) => transformClassName(className) },
          { title: 'Subject', share: 1.5, cellOf: ({ subjectName }) => subjectName },
          { title: 'Faculty Count', cellOf: ({ facultyCount }) => facultyCount, open: open('FacultyWiseSummary') },
          { title: 'Question Count', cellOf: ({ questionCount }) => questionCount, open: open('QuestionWiseSummary') },
        ]}
        empty={<Notice text="There are no records to display" />}
      />
      <PromotionScreen once screenName="QUESTIONBANK" userId={instituteId} />
    </ScreenWithPadding>
  );
}
