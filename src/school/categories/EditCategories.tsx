import { showAlert } from '@/ui/alert/showAlert';
import { FormDialog } from '@/ui/form/FormDialog';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { type Reload, showStored } from '@/ui/showStored';
import { type ClassCategorySet, updateInstitudeCategory } from './api';
import { CategoriesField, categoriesError, type OfferedCategories } from './CategoriesField';

type EditCategoriesProps = {
  /** The class. */
  title: string;
  instituteId: string;
  set: ClassCategorySet;
  categories: OfferedCategories;
  reload: Reload;
  onClose: () => void;
};

export function EditCategories({ title, instituteId, set, categories, reload, onClose }: EditCategoriesProps) {
  const { studentClass, categoryTypeList } = set;
  const form = useForm({
    empty: { categoryTypeList },
    errorsOf: (values) => ({ categoryTypeList: categoriesError(values.categoryTypeList) }),
    send: async (values) => {
      await updateInstitudeCategory({ instituteId, studentClass, ...values });
      await showStored(reload);
    },
    onSent: onClose,
    onFailure: (reason) => showAlert('', reason),
    errorTime: 2000,
  });
  useUnsavedWork(form.isChanged, { onClose });

  return (
    <FormDialog
      visible
      title={title}
      submitLabel="Update"
      onSubmit={form.submit}
      busy={form.busy}
      onCancel={onClose}
      onDismiss={onClose}
    >
      <CategoriesField
        label="Add Categories"
        categories={categories}
        selected={form.values.categoryTypeList}
        error={form.errors.categoryTypeList}
        onChange={(chosen) => form.change({ categoryTypeList: chosen })}
      />
    </FormDialog>
  );
}
