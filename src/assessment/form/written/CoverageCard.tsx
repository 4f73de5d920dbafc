import type { Subject, Teaching } from '@/school/faculty/api';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { ClassRows } from '../ClassRows';
import { FormCard } from '../cards/FormCard';
import type { ClassErrors } from '../errorsOf';
import type { AssessmentValues } from './assessmentRules';
import { commonSubjects, onlyClass, withClasses } from './subjects';
import { TopicsField } from './TopicsField';

type CoverageCardProps = {
  values: AssessmentValues;
  assignments: readonly Teaching[];
  instituteId: string | undefined;
  onChange: (part: Partial<AssessmentValues>) => void;
  errors: { classes?: ClassErrors; subject?: string; topics?: string };
};

const choiceOf = ({ id, name }: Subject) => ({ value: id, label: name });

/** Whom an assessment is for, and what it is about. */
export function CoverageCard({ values, assignments, instituteId, onChange, errors }: CoverageCardProps) {
  const { classes, subject, topics } = values;
  const subjects = commonSubjects(classes, assignments);

  return (
    <FormCard>
      <ClassRows
        rows={classes}
        assignments={assignments}
        onChange={(rows) => onChange(withClasses(values, rows, assignments))}
        errors={errors.classes}
      />
      <ChoiceField
        label="Select Subject"
        placeholder="Select Subject"
        choices={subjects.map(choiceOf)}
        selected={subject && choiceOf(subject)}
        locked={subjects.length === 0}
        onSelect={({ value, label }) =>
          value !== subject?.id && onChange({ subject: { id: value, name: label }, topics: [] })
        }
        error={errors.subject}
      />
      <TopicsField
        instituteId={instituteId}
        studentClass={onlyClass(classes)}
        subjectId={subject?.id}
        chosen={topics}
        onChange={(chosen) => onChange({ topics: chosen })}
        error={errors.topics}
      />
    </FormCard>
  );
}
