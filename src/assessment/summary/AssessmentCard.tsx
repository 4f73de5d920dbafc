/*
 * Sums up one listed assessment in a card that unfolds. The head has the status, the code and the
 * subject; the body adds topics, classes, dates and the actions. What the viewer may do is settled
 * here and handed down: the status cell gets a way to open a draft, and the actions learn whether
 * copying is allowed.
 */
import { useNavigation } from '@react-navigation/native';
import { transformClassName } from '@/core/text/classes';
import { paddedDate } from '@/core/text/dates';
import { Cell, CellRow } from '../Cell';
import { ExpandableCard } from '../ExpandableCard';
import { startOf } from '../startOf';
import { AppearedCell } from './AppearedCell';
import { CardActions } from './CardActions';
import type { ListedAssessment } from './records';
import { StatusCell } from './StatusCell';

type AssessmentCardProps = {
  item: ListedAssessment;
  /** Only faculty members write assessments. */
  isFaculty: boolean;
  /** Who looks at it. */
  viewerId: string | undefined;
};

/** An assessment, for its author and the school. */
export function AssessmentCard({ item, isFaculty, viewerId }: AssessmentCardProps) {
  const navigation = useNavigation();
  const { id, code, subject, categories, chapterCount, studentClass, faculty, facultyName } = item;
  // Without a subject the card is named after the news, in its label and in its cell.
  const subjectName = subject?.name ?? 'Current Affairs';
  // Reaches the status cell for faculty members alone; for others the prop is undefined.
  const openDraft = () =>
    navigation.navigate('CreateAssessment', { assessmentId: id, formSubmitType: 'DRAFT', facultyId: null });

  // An assessment made from a newsletter counts its categories as topics, others use
  // `chapterCount`. A dash stands for a code or date that gives no text. Copying needs a faculty
  // member and an assessment that is past the draft.
  return (
    <ExpandableCard
      label={`${subjectName} ${code ?? ''}`}
      head={
        <>
          <StatusCell item={item} onOpenDraft={isFaculty ? openDraft : undefined} />
          <Cell label="ID" value={code || '-'} />
          <Cell label="Subject" value={subjectName} />
        </>
      }
    >
      <CellRow>
        <Cell label="Topics" value={faculty?.assessementCreateFromNewsletter ? categories.length : chapterCount} />
        <Cell label="Class" value={studentClass.map(transformClassName).join(', ')} />
        <AppearedCell item={item} />
      </CellRow>
      <CellRow>
        <Cell label="Created Date" value={paddedDate(item.createTime) || '-'} />
        <Cell label="Start Date" value={paddedDate(startOf(item)) || '-'} />
        <Cell label="End Date" value={paddedDate(item.endDate) || '-'} />
      </CellRow>
      {facultyName && <Cell label="Created By" value={facultyName} />}
      <CardActions item={item} canCopy={isFaculty && item.assignmentStatus !== 'DRAFT'} viewerId={viewerId} />
    </ExpandableCard>
  );
}
