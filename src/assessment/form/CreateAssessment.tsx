import { FormPage } from './FormPage';
import { useFormStart } from './useFormStart';
import { useFormTarget } from './useFormTarget';
import { formTitle } from './usePublishing';
import { AssessmentForm } from './written/AssessmentForm';

/** Writes an assessment by hand: a new one, one that a draft or another assessment began, or one still to come. */
export function CreateAssessment() {
  const target = useFormTarget('CreateAssessment');
  const { data, loading, failed, reload } = useFormStart(target);

  if (data) return <AssessmentForm target={target} start={data} />;
  return <FormPage title={formTitle(target.mode)} loading={loading} onRetry={failed ? reload : undefined} />;
}
