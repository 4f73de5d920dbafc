import { FormPage } from '@/assessment/form/FormPage';
import { BankForm } from './BankForm';
import { useBankStart } from './useBankStart';

/** Writes multiple-choice questions about one topic. */
export function CreateQuestionBank() {
  const { data, loading, failed, reload } = useBankStart();

  if (data) return <BankForm start={data} />;
  return <FormPage title="Create Question Bank" what="form" loading={loading} onRetry={failed ? reload : undefined} />;
}
