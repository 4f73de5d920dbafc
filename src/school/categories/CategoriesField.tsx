import { ChipsField } from '@/ui/form/ChipsField';
import type { Choice } from '@/ui/form/ChoiceField';
import type { NoticeProps } from '@/ui/Notice';

/** What a school can choose from; null while it is being loaded. */
export type OfferedCategories = { choices: readonly Choice[] | null; notice?: NoticeProps };

type CategoriesFieldProps = {
  label: string;
  required?: boolean;
  categories: OfferedCategories;
  selected: readonly string[];
  error?: string;
  onChange: (selected: string[]) => void;
};

export const categoriesError = (chosen: readonly string[]) =>
  chosen.length < 2 ? 'Please select minimum two categories' : '';

export const CategoriesField = ({ categories, ...field }: CategoriesFieldProps) => (
  <ChipsField {...field} {...categories} placeholder="Select Category" showValues />
);
