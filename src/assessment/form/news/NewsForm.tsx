import type { SuggestedQuestion } from '@/core/records/questions';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { RoundedButton } from '@/ui/RoundedButton';
import { defaultRange } from '@/ui/range/dayRange';
import { ClassRows } from '../ClassRows';
import { CommonCards } from '../cards/CommonCards';
import { FormCard } from '../cards/FormCard';
import { FormPage } from '../FormPage';
import { QuestionList } from '../questions/QuestionList';
import type { FormTarget } from '../toRequest';
import type { FormStart } from '../useFormStart';
import { formTitle } from '../usePublishing';
import { PicksFields } from './PicksFields';
import { RangeButton } from './RangeButton';
import { DateRangePickerModal } from './range/DateRangePickerModal';
import { CustomNewsModal } from './suggestions/CustomNewsModal';
import { useNewsForm } from './useNewsForm';
import { useNewsPicks } from './useNewsPicks';

type NewsFormProps = {
  target: FormTarget;
  start: FormStart;
  /** What the stored questions were picked from. */
  suggestions: SuggestedQuestion[];
};

export function NewsForm({ target, start, suggestions }: NewsFormProps) {
  const { form, question } = useNewsForm(target, start, suggestions);
  const { values, errors, change } = form;
  const { categories, count, range, questions } = values;
  const picks = useNewsPicks(count, change);

  return (
    <FormPage title={formTitle(target.mode)} values={values}>
      <FormCard>
        <ClassRows
          rows={values.classes}
          assignments={start.assignments}
          onChange={(classes) => change({ classes })}
          errors={errors.classes}
          required
        />
        <PicksFields
          categories={categories}
          onCategories={picks.changeCategories}
          categoriesError={errors.categories}
          count={count}
          onCount={picks.changeCount}
          countError={picks.wrongCount || errors.count}
        />
      </FormCard>
      <FormCard>
        <RangeButton
          range={range}
          locked={categories.length === 0 || Number(count) === 0}
          error={errors.questions}
          onPress={picks.openRange}
        />
      </FormCard>
      <QuestionList
        questions={questions}
        onDelete={({ id }) => change({ questions: questions.filter((each) => each.id !== id) })}
      />
      <CommonCards start={start} values={values} change={change} errors={errors} />
      <RoundedButton label={formTitle(target.mode)} onPress={form.submit} style={{ flexGrow: 0 }} />
      <QuestionDialogs question={question} />
      <DateRangePickerModal
        visible={picks.step === 'range'}
        range={range}
        onConfirm={picks.setRange}
        onClose={picks.close}
      />
      <CustomNewsModal
        visible={picks.step === 'questions'}
        filter={{ categories, count, range: range ?? defaultRange() }}
        picked={questions.map(({ id }) => id)}
        onAdd={picks.add}
        onClose={picks.close}
      />
    </FormPage>
  );
}
