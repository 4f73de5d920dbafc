import { ChoiceField } from '@/ui/form/ChoiceField';

const session = { value: '2024-25', label: 'Session 2024-25' };

/** The school year of a list. There is one to choose. */
export const SessionField = () => (
  <ChoiceField label="Session" hideLabel choices={[session]} selected={session} onSelect={() => {}} placeholder="" />
);
