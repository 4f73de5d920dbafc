import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FormPage } from '@/assessment/form/FormPage';
import { QuestionsPart } from '@/assessment/form/questions/QuestionsPart';
import { useHasLibrary } from '@/assessment/form/written/useLibrary';
import { bankUserId } from '@/core/session/questionBankIds';
import { MessageModal } from '@/ui/MessageModal';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { RoundedButton } from '@/ui/RoundedButton';
import { BankQuestionEditor } from './BankQuestionEditor';
import { PlaceCard } from './PlaceCard';
import { useBankForm } from './useBankForm';
import type { BankStart } from './useBankStart';

const TITLE = 'Create Question Bank';

export function BankForm({ start }: { start: BankStart }) {
  const { session, mayPublish } = start;
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { form, question, success } = useBankForm(session);
  const hasLibrary = useHasLibrary(session.user?.instituteId);
  const [isGlobal, setGlobal] = useState(mayPublish);
  const { values, errors, change } = form;
  const { studentClass, subject, topic, questions } = values;

  const openLibrary = () =>
    navigation.navigate('QuestionLibrary', {
      selectedClass: studentClass,
      selectedSubject: subject?.name ?? '',
      selectedTopic: topic?.name ?? '',
      addedQuestions: questions,
    });

  // Without a question, leaving loses nothing.
  const hasWork = questions.length > 0 && success === undefined;

  return (
    <FormPage title={TITLE} values={hasWork ? { ...values, editing: null } : undefined}>
      <PlaceCard values={values} start={start} onChange={change} errors={errors} />
      <QuestionsPart
        values={values}
        onChange={change}
        editor={(props) => (
          <BankQuestionEditor
            {...props}
            userId={bankUserId(session) ?? ''}
            visibility={mayPublish ? { isGlobal, onChange: setGlobal } : undefined}
          />
        )}
        onLibrary={hasLibrary ? openLibrary : undefined}
        libraryLocked={!topic}
        error={errors.questions}
      />
      <RoundedButton label={TITLE} onPress={form.submit} />
      {success === undefined && <QuestionDialogs question={question} />}
      <MessageModal visible={success !== undefined && isFocused} message={success ?? ''} onClose={navigation.goBack} />
    </FormPage>
  );
}
