import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import type { Choice } from '@/ui/form/ChoiceField';
import { useExpiring } from '@/ui/useExpiring';
import { getStudentInstituteList } from '../api';
import { instituteChoice } from '../rules';

/** The schools to choose from, and the chosen one, which each visit starts without. */
export function useStudentSchool() {
  const [schools, setSchools] = useState<Choice[] | null>(null);
  const [failed, setFailed] = useState(false);
  const [selected, setSelected] = useState<Choice | null>(null);
  const [error, setError] = useExpiring('');

  const fetchInstitudeList = useCallback(async () => {
    setFailed(false);
    try {
      setSchools((await getStudentInstituteList()).map(instituteChoice));
    } catch {
      setFailed(true);
    }
  }, []);
  useEffect(() => {
    fetchInstitudeList();
  }, [fetchInstitudeList]);

  useFocusEffect(useCallback(() => setSelected(null), []));

  return {
    schools,
    /** Says in the open list why it is empty. */
    notice: failed ? { text: 'The list of schools could not be loaded.', onRetry: fetchInstitudeList } : undefined,
    selected,
    setSelected,
    error,
    setError,
  };
}
