import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import type { Choice } from '@/ui/form/ChoiceField';
import { notLoaded } from '@/ui/form/notLoaded';
import { useExpiring } from '@/ui/useExpiring';
import { getStudentInstituteList } from '../api';
import { instituteChoice } from '../rules';

/** The schools to choose from, and the chosen one, which each visit starts without. */
export function useStudentSchool() {
  const schools = useLoad(['schools of students'], getStudentInstituteList);
  const [selected, setSelected] = useState<Choice | null>(null);
  const [error, setError] = useExpiring('');

  useFocusEffect(useCallback(() => setSelected(null), []));

  return {
    schools: schools.data?.map(instituteChoice) ?? null,
    /** Says in the open list why it is empty. */
    notice: notLoaded(schools, 'list of schools'),
    selected,
    setSelected,
    error,
    setError,
  };
}
