import { useNavigation } from '@react-navigation/native';
import { ContactSupport } from '@/ui/ContactSupport';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { FormScreen } from '@/ui/form/FormScreen';
import { RoundedButton } from '@/ui/RoundedButton';
import { useStudentSchool } from './useStudentSchool';

/** A student's first step: the school. */
export function StudentSchool() {
  const navigation = useNavigation();
  const { schools, notice, selected, setSelected, error, setError } = useStudentSchool();

  const openEntry = () => navigation.navigate('entry', undefined, { pop: true });
  const openSignIn = () => {
    if (selected) navigation.navigate('studentLogin', { institudeId: selected.value, institudeName: selected.label });
    else setError('Please select institute name');
  };

  return (
    <FormScreen title="For Student" onBack={openEntry}>
      <ChoiceField
        label="Institute"
        required
        choices={schools}
        notice={notice}
        selected={selected}
        onSelect={setSelected}
        placeholder="Enter Your School Name"
        searchPlaceholder="Search your school....."
        error={error}
      />
      <RoundedButton label="Continue" onPress={openSignIn} />
      <RoundedButton label="Cancel" onPress={openEntry} outlined />
      <ContactSupport />
    </FormScreen>
  );
}
