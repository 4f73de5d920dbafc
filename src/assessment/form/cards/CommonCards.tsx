import { formInstituteId } from '@/core/session/assessmentIds';
import type { errorsOf } from '../errorsOf';
import type { FormStart } from '../useFormStart';
import type { CommonValues } from '../values';
import { MarksCard } from './MarksCard';
import { RegistrationCard } from './RegistrationCard';
import { ScheduleCard } from './ScheduleCard';

type CommonCardsProps = {
  start: FormStart;
  values: CommonValues;
  /** An upload may end after other edits: each change starts from the newest values. */
  change: (changed: (current: CommonValues) => Partial<CommonValues>) => void;
  errors: Partial<ReturnType<typeof errorsOf>>;
};

/** What both forms end with, whatever their questions are from. */
export const CommonCards = ({ start: { session, offersRegistration }, values, change, errors }: CommonCardsProps) => (
  <>
    <ScheduleCard
      value={values.schedule}
      onChange={(part) => change(({ schedule }) => ({ schedule: { ...schedule, ...part } }))}
      errors={errors.schedule ?? {}}
    />
    <MarksCard
      value={values.marks}
      onChange={(part) => change(({ marks }) => ({ marks: { ...marks, ...part } }))}
      errors={errors.marks ?? {}}
    />
    {offersRegistration && (
      <RegistrationCard
        value={values.registration}
        onChange={(part) => change(({ registration }) => ({ registration: { ...registration, ...part } }))}
        errors={errors.registration ?? {}}
        instituteId={formInstituteId(session) ?? ''}
        userId={session.user?.userId ?? ''}
      />
    )}
  </>
);
