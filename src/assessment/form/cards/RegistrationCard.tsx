import { SwitchRow } from '@/ui/form/SwitchRow';
import type { Registration, RegistrationErrors } from '../values';
import { FormCard } from './FormCard';
import { RegistrationPage } from './RegistrationPage';

export type RegistrationCardProps = {
  value: Registration;
  /** Gets only what has changed. */
  onChange: (part: Partial<Registration>) => void;
  errors: RegistrationErrors;
  /** The school, whose classes can be chosen. */
  instituteId: string;
  /** Whose uploads they are. */
  userId: string;
};

/** Whether people may register for the assessment themselves, and how. */
export const RegistrationCard = (props: RegistrationCardProps) => (
  <FormCard title="Activate Direct Registration">
    <SwitchRow
      label="Auto Registration"
      on={props.value.autoRegistration}
      onChange={(autoRegistration) => props.onChange({ autoRegistration })}
    />
    {props.value.autoRegistration && <RegistrationPage {...props} />}
  </FormCard>
);
