import { FieldLine } from '@/ui/FieldLine';
import { RoundAction } from '@/ui/RoundAction';
import { PersonCard } from '../PersonCard';
import { StandingAction, StandingLine } from '../StaffStanding';
import type { FacultyMember } from './api';
import { classesTaught } from './facultyRules';

type FacultyCardProps = {
  member: FacultyMember;
  /** Its form is on its way. */
  opening: boolean;
  onOpen: () => void;
  onEdit: () => void;
  onRemove: () => void;
  onInvite: () => void;
};

const yesNo = (value: unknown) => (value ? 'Yes' : 'No');

export function FacultyCard({ member, opening, onOpen, onEdit, onRemove, onInvite }: FacultyCardProps) {
  const { name, status, deleted } = member;

  return (
    <PersonCard
      photo={member.attachment?.attachmentUrl}
      name={name}
      onOpen={onOpen}
      actions={
        <>
          <RoundAction
            glyph="Edit"
            label={`Edit ${name}`}
            diameter={34}
            disabled={deleted || status === 'Cancelled'}
            busy={opening}
            onPress={onEdit}
          />
          <StandingAction standing={member} name={name} onInvite={onInvite} onRemove={onRemove} />
        </>
      }
    >
      <FieldLine label="Class: " value={classesTaught(member)} />
      <FieldLine label="Subject Taught: " value={member.subjectsList.map((subject) => subject.name).join(', ')} />
      <FieldLine
        label="Question bank create permission: "
        value={yesNo(!member.questionBankPermissions.includes('NONE'))}
      />
      <FieldLine
        label="Global visibility permission: "
        value={yesNo(!member.visibilityPermissions.includes('PRIVATE'))}
      />
      <FieldLine label="Current Affairs Assessment: " value={yesNo(member.assessementCreateFromNewsletter)} />
      <StandingLine standing={member} />
    </PersonCard>
  );
}
