import { transformClassName } from '@/core/text/classes';
import { toProperCase } from '@/core/text/wording';
import { FieldLine } from '@/ui/FieldLine';
import { RoundAction } from '@/ui/RoundAction';
import { PersonCard } from '../PersonCard';
import type { CommitteeMember } from './api';
import { statusOf } from './rules';

type MemberCardProps = {
  member: CommitteeMember;
  onOpen: () => void;
  onEdit: () => void;
  onChangeStatus: () => void;
};

export function MemberCard({ member, onOpen, onEdit, onChangeStatus }: MemberCardProps) {
  const { username, profileImageurl, studentClass, userType, status, deleted } = member;
  const disabled = status === 'DISABLE';

  return (
    <PersonCard
      photo={profileImageurl}
      name={username}
      onOpen={onOpen}
      actions={
        <>
          <RoundAction
            glyph="Edit"
            label={`Edit ${username}`}
            diameter={34}
            disabled={disabled || deleted}
            onPress={onEdit}
          />
          <RoundAction
            glyph={disabled ? 'Publish_Stroke' : 'Delet_Stroke'}
            label={`${disabled ? 'Enable' : 'Disable'} ${username}`}
            diameter={34}
            disabled={deleted}
            onPress={onChangeStatus}
          />
        </>
      }
    >
      <FieldLine
        label="Class: "
        value={studentClass.map((name) => transformClassName(name.toUpperCase())).join(', ')}
      />
      <FieldLine label="Type: " value={toProperCase(userType)} />
      <FieldLine label="Status: " value={statusOf(member)} />
    </PersonCard>
  );
}
