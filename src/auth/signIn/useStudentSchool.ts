import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { contentsOf, readList } from '@/core/api/contents';
import type { Choice } from '@/ui/form/ChoiceField';
import { useExpiring } from '@/ui/useExpiring';
import { type ActiveInstitute, getStudentInstituteList } from '../api';
import { instituteChoice } from '../rules';

async function loadSchools() {
  const contents = contentsOf(await getStudentInstituteList(), ({ message }) => message === 'Success!');
  return readList<ActiveInstitute>(contents, ({ id, name }) => id && name).map(instituteChoice);
}

/** The schools to choose from, and the chosen one, which each visit starts without. */
export function useStudentSchool() {
  const [schools, setSchools] = useState<Choice[] | null>(null);
  const [failed, setFailed] = useState(false);
  const [selected, setSelected] = useState<Choice | null>(null);
  const [error, setError] = useExpiring('');

  const fetchInstitudeList = useCallback(async () => {
    setFailed(false);
    try {
      setSchools(await loadSchools());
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
