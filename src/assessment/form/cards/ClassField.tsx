import { ChoiceField } from '@/ui/form/ChoiceField';
import { notLoaded } from '@/ui/form/notLoaded';
import { useRegistrationClasses } from '../useRegistrationClasses';

type ClassFieldProps = {
  instituteId: string;
  /** An empty text is none. */
  className: string;
  locked: boolean;
  onChange: (className: string) => void;
};

const choiceOf = (name: string) => ({ value: name, label: name });

/** One of the classes that the school has set up, in its own words. */
export function ClassField({ instituteId, className, locked, onChange }: ClassFieldProps) {
  const classes = useRegistrationClasses(instituteId);

  return (
    <ChoiceField
      label="Class"
      placeholder="Select Class"
      choices={classes.data?.map(choiceOf) ?? null}
      notice={notLoaded(classes, 'classes')}
      selected={className ? choiceOf(className) : null}
      locked={locked}
      onSelect={({ value }) => onChange(value)}
    />
  );
}
