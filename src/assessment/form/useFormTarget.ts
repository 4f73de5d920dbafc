import { useState } from 'react';
import { useParams } from '@/core/navigation/useParams';
import type { FormTarget } from './toRequest';

/** What the form was opened for. It stays so when another screen comes back with parameters of its own. */
export function useFormTarget(route: 'CreateAssessment' | 'CreateNewsAssessment') {
  const { formSubmitType, assessmentId, facultyId } = useParams(route);
  const [target] = useState<FormTarget>(() => ({
    mode: (assessmentId && formSubmitType) || 'CREATE',
    assessmentId: assessmentId ?? undefined,
    facultyId: facultyId ?? undefined,
  }));
  return target;
}
