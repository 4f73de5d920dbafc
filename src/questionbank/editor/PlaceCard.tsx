import { FormCard } from '@/assessment/form/cards/FormCard';
import { transformClassName } from '@/core/text/classes';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { type BankValues, isOtherTopic, subjectsOf, withPlace } from './bankRules';
import { TopicField } from './TopicField';
import type { BankStart } from './useBankStart';

type PlaceCardProps = {
  values: BankValues;
  start: BankStart;
  onChange: (part: Partial<BankValues>) => void;
  errors: { studentClass?: string; subject?: string; topic?: string };
};

const classChoice = (value: string) => ({ value, label: `Class ${transformClassName(value)}` });
const subjectChoice = ({ id, name }: { id: string; name: string }) => ({ value: id, label: name });

/** What the questions are about, and for which class. */
export function PlaceCard({ values, start, onChange, errors }: PlaceCardProps) {
  const { studentClass, subject, topic } = values;
  const { assignments } = start;
  const classes = [...new Set(assignments.map((each) => each.studentClass))];
  const subjects = subjectsOf(studentClass, assignments);

  return (
    <FormCard>
      <ChoiceField
        label="Select Class"
        placeholder="Select Class"
        choices={classes.map(classChoice)}
        selected={studentClass ? classChoice(studentClass) : null}
        onSelect={({ value }) =>
          value !== studentClass && onChange(withPlace(values, { studentClass: value, subject: null }))
        }
        error={errors.studentClass}
      />
      <ChoiceField
        label="Select Subject"
        placeholder="Select Subject"
        choices={subjects.map(subjectChoice)}
        notice={subjects.length === 0 ? { text: 'No subjects available' } : undefined}
        selected={subject && subjectChoice(subject)}
        onSelect={({ value, label }) =>
          value !== subject?.id && onChange(withPlace(values, { subject: { id: value, name: label } }))
        }
        error={errors.subject}
      />
      <TopicField
        // What was chosen is worth nothing for another subject.
        key={`${studentClass} ${subject?.id}`}
        place={subject ? { boardId: start.boardId, studentClass, subjectId: subject.id } : undefined}
        author={start.session}
        chosen={topic}
        isOther={(chosen) => isOtherTopic(values, chosen)}
        onChange={(chosen) => onChange({ topic: chosen, ...(isOtherTopic(values, chosen) && { questions: [] }) })}
        error={errors.topic}
      />
    </FormCard>
  );
}
