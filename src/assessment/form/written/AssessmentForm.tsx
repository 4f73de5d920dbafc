import { formInstituteId } from '@/core/session/assessmentIds';
import { MessageModal } from '@/ui/MessageModal';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { RoundedButton } from '@/ui/RoundedButton';
import { CommonCards } from '../cards/CommonCards';
import { FormPage } from '../FormPage';
import { QuestionEditor } from '../questions/QuestionEditor';
import { QuestionsPart } from '../questions/QuestionsPart';
import type { FormTarget } from '../toRequest';
import type { FormStart } from '../useFormStart';
import { formTitle } from '../usePublishing';
import { CoverageCard } from './CoverageCard';
import { commonSubjects } from './subjects';
import { useAssessmentForm } from './useAssessmentForm';
import { useLibrary } from './useLibrary';

type AssessmentFormProps = { target: FormTarget; start: FormStart };

export function AssessmentForm({ target, start }: AssessmentFormProps) {
  const { session, assignments } = start;
  const { form, question, saving, refusal, closeRefusal, saveDraft } = useAssessmentForm(target, start);
  const { values, errors, change } = form;
  const library = useLibrary(session.user?.instituteId, values, commonSubjects(values.classes, assignments));

  return (
    <FormPage title={formTitle(target.mode)} values={{ ...values, editing: null }}>
      <CoverageCard
        values={values}
        assignments={assignments}
        instituteId={formInstituteId(session)}
        onChange={change}
        errors={errors}
      />
      <QuestionsPart
        values={values}
        onChange={change}
        editor={(props) => <QuestionEditor {...props} userId={session.user?.userId ?? ''} />}
        error={errors.questions}
        {...library}
      />
      <CommonCards start={start} values={values} change={change} errors={errors} />
      <RoundedButton label={formTitle(target.mode)} onPress={form.submit} />
      {target.mode !== 'SCHEDULE' && <RoundedButton outlined label="Save Draft" onPress={saveDraft} />}
      <QuestionDialogs question={question} />
      <OverlayLoader visible={saving} />
      <MessageModal visible={refusal !== ''} message={refusal} onClose={closeRefusal} />
    </FormPage>
  );
}
