import { FieldLine } from '@/ui/FieldLine';
import { PersonCard } from '../PersonCard';
import { StandingAction, StandingLine } from '../StaffStanding';
import type { AdminRecord } from './api';

type AdminCardProps = { admin: AdminRecord; onInvite: () => void; onRemove: () => void };

export function AdminCard({ admin, onInvite, onRemove }: AdminCardProps) {
  const { firstName = '', lastName = '', email, countryCode = '', mobile, instituteAttachment } = admin;
  const name = `${firstName} ${lastName}`;

  return (
    <PersonCard
      photo={instituteAttachment?.attachmentUrl}
      name={name}
      actions={<StandingAction standing={admin} name={name} onInvite={onInvite} onRemove={onRemove} />}
    >
      <FieldLine label="Email: " value={email} />
      <FieldLine label="Phone Number: " value={mobile ? `+${countryCode}${mobile}` : ''} />
      <StandingLine standing={admin} />
    </PersonCard>
  );
}
