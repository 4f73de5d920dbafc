import { useNewsCategories } from '@/school/categories/useNewsCategories';
import { ChipsField } from '@/ui/form/ChipsField';
import { notLoaded } from '@/ui/form/notLoaded';
import { TextField } from '@/ui/form/TextField';

type PicksFieldsProps = {
  categories: readonly string[];
  onCategories: (categories: string[]) => void;
  categoriesError?: string;
  /** How many questions, as it is typed. */
  count: string;
  onCount: (text: string) => void;
  countError?: string;
};

/** What the news questions are to be about, and how many. */
export function PicksFields({
  categories,
  onCategories,
  categoriesError,
  count,
  onCount,
  countError,
}: PicksFieldsProps) {
  const offered = useNewsCategories();
  const choices = offered.data?.map((name) => ({ value: name, label: name })) ?? null;

  return (
    <>
      <ChipsField
        label="Select Categories"
        placeholder="Select Categories"
        required
        choices={choices}
        notice={notLoaded(offered)}
        selected={categories}
        onChange={onCategories}
        locked={choices?.length === 0}
        error={categoriesError}
      />
      <TextField
        label="No of Questions"
        placeholder="0"
        required
        inputMode="numeric"
        value={count}
        onChangeText={onCount}
        readOnly={!choices?.length}
        error={countError}
      />
    </>
  );
}
