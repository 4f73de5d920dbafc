import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ContactSupport } from '@/ui/ContactSupport';
import { type Choice, ChoiceField } from '@/ui/form/ChoiceField';
import { FormScreen } from '@/ui/form/FormScreen';
import { RoundedButton } from '@/ui/RoundedButton';
import { useExpiring } from '@/ui/useExpiring';
import { getStudentInstituteList } from './api';
import { instituteChoice } from './rules';

/** A student's first step: the school. */
export function StudentSchool() {
  const navigation = useNavigation();
  const [schools, setSchools] = useState<Choice[] | null>(null);
  const [selected, setSelected] = useState<Choice | null>(null);
  const [error, setError] = useExpiring('');

  const fetchInstitudeList = useCallback(async () => {
    setSchools(null);
    const reply = await getStudentInstituteList();
    if (reply?.message === 'Success!') setSchools((reply.body ?? []).map(instituteChoice));
    else {
      setSchools([]);
      setError('The list of schools could not be loaded.');
    }
  }, [setError]);
  useEffect(() => {
    fetchInstitudeList();
  }, [fetchInstitudeList]);

  useFocusEffect(useCallback(() => setSelected(null), []));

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
        selected={selected}
        onSelect={setSelected}
        // Asks again after a failure.
        onOpen={() => schools?.length === 0 && fetchInstitudeList()}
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
