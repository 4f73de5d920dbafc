import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import type { Choice } from '@/ui/form/ChoiceField';
import { useExpiring } from '@/ui/useExpiring';
import { getStudentInstituteList } from '../api';
import { instituteChoice } from '../rules';

/** The schools to choose from, and the chosen one, which each visit starts without. */
export function useStudentSchool() {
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

  return {
    schools,
    selected,
    setSelected,
    error,
    setError,
    /** Asks again where the list could not be loaded. */
    retry: () => schools?.length === 0 && fetchInstitudeList(),
  };
}
