import { ChoiceField } from '@/ui/form/ChoiceField';
import { DateField } from '@/ui/form/DateField';
import { SwitchRow } from '@/ui/form/SwitchRow';
import { TimeField } from '@/ui/form/TimeField';
import type { NewsletterConfig } from '../records';
import { CustomFields } from './CustomFields';
import { DayButtons } from './DayButtons';
import type { NewsletterForm } from './useNewsletterForm';
import { frequencies, hasIssueDay, hasIssueTime, toggleDay, withFrequency } from './values';

type ScheduleFieldsProps = {
  form: NewsletterForm;
  config: NewsletterConfig | null;
  locked: boolean;
};

/** How often the newsletter is issued, and when. */
export function ScheduleFields({ form, config, locked }: ScheduleFieldsProps) {
  const { values, errors, change } = form;
  const { frequency } = values;

  return (
    <>
      <ChoiceField
        label="Frequency"
        required={config === null}
        placeholder="Select Frequency"
        choices={frequencies}
        selected={frequencies.find(({ value }) => value === frequency) ?? null}
        locked={locked}
        onSelect={({ value }) => {
          const chosen = frequencies.find((each) => each.value === value)?.value;
          if (chosen && chosen !== frequency) change(withFrequency(chosen));
        }}
      />
      {frequency === 'CUSTOM' && (
        <>
          <SwitchRow
            label="Schedule"
            on={values.scheduled}
            disabled={locked}
            onChange={(scheduled) => change({ scheduled })}
          />
          <CustomFields form={form} config={config} locked={locked} />
        </>
      )}
      {(frequency === 'DAILY' || frequency === 'WEEKLY') && (
        <DayButtons
          days={values.days}
          error={errors.days}
          onPress={(day) => change({ days: toggleDay(values, day) })}
        />
      )}
      {hasIssueDay(values) && (
        <DateField
          label="Select Execution Date"
          required
          placeholder="DD-MM-YYYY"
          format="DD-MM-YYYY"
          day={values.day}
          error={errors.day}
          onChange={(day) => change({ day })}
        />
      )}
      {hasIssueTime(values) && (
        <TimeField
          label="Newsletter Issue Time"
          required
          placeholder="Select Time"
          time={values.time}
          locked={locked}
          error={errors.time}
          onChange={(time) => change({ time })}
        />
      )}
    </>
  );
}
