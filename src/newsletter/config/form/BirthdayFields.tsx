import { ChipsField } from '@/ui/form/ChipsField';
import { SwitchRow } from '@/ui/form/SwitchRow';
import { TextField } from '@/ui/form/TextField';
import { useCandidates } from './useCandidates';
import type { NewsletterForm } from './useNewsletterForm';

type BirthdayFieldsProps = { form: NewsletterForm; instituteId: string; locked: boolean };

export function BirthdayFields({ form, instituteId, locked }: BirthdayFieldsProps) {
  const { values, change } = form;
  const { birthdayWishes, frequency } = values;

  return (
    <>
      <SwitchRow
        label="Birthday Wishes"
        on={birthdayWishes}
        disabled={locked}
        onChange={(on) => change({ birthdayWishes: on })}
      />
      {birthdayWishes && (
        <>
          {frequency === 'CUSTOM' && <CandidatesField form={form} instituteId={instituteId} locked={locked} />}
          <TextField
            label="Birthday Message"
            multiline
            placeholder="Type a message"
            {...form.text('birthdayMessage')}
          />
        </>
      )}
    </>
  );
}

/** Whom a custom newsletter congratulates. */
function CandidatesField({ form, instituteId, locked }: BirthdayFieldsProps) {
  const { values, errors, change } = form;
  return (
    <ChipsField
      label="Select Birthday Wishes Candidate"
      required
      placeholder="Select Candidate"
      searchPlaceholder="Search..."
      {...useCandidates(values, instituteId)}
      selected={values.candidateIds}
      locked={locked}
      error={errors.candidateIds}
      onChange={(candidateIds) => change({ candidateIds })}
    />
  );
}
