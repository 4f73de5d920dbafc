import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { showAlert } from '@/ui/alert/showAlert';
import { cardLook } from '@/ui/cardLook';
import { type Choice, ChoiceField } from '@/ui/form/ChoiceField';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { RoundedButton } from '@/ui/RoundedButton';
import { type Reload, showStored } from '@/ui/showStored';
import { postInstitudeCategory } from './api';
import { CategoriesField, categoriesError, type OfferedCategories } from './CategoriesField';

type AddCategoriesProps = {
  instituteId: string;
  /** Those without categories. */
  classes: readonly Choice[];
  categories: OfferedCategories;
  reload: Reload;
  onClose: () => void;
};

export function AddCategories({ instituteId, classes, categories, reload, onClose }: AddCategoriesProps) {
  const form = useForm({
    empty: { studentClass: '', categoryTypeList: [] as string[] },
    errorsOf: ({ studentClass, categoryTypeList }) => ({
      studentClass: studentClass ? '' : 'Please select a class.',
      categoryTypeList: categoriesError(categoryTypeList),
    }),
    send: async (values) => {
      await postInstitudeCategory({ instituteId, ...values });
      await showStored(reload);
    },
    onSent: onClose,
    onFailure: (reason) => showAlert('', reason),
    errorTime: 2000,
  });
  const { studentClass, categoryTypeList } = form.values;
  useUnsavedWork(form.isChanged);

  return (
    <View role="form" aria-label="Add Categories for Class" style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        Add Categories for Class
      </Text>
      <ChoiceField
        label="Class"
        required
        placeholder="Select Class"
        choices={classes}
        selected={classes.find(({ value }) => value && value === studentClass) ?? null}
        error={form.errors.studentClass}
        onSelect={({ value }) => form.change({ studentClass: value })}
      />
      <CategoriesField
        label="Categories"
        required
        categories={categories}
        selected={categoryTypeList}
        error={form.errors.categoryTypeList}
        onChange={(chosen) => form.change({ categoryTypeList: chosen })}
      />
      <View style={styles.buttons}>
        <RoundedButton label="Add" onPress={form.submit} busy={form.busy} style={styles.half} />
        <RoundedButton label="Cancel" onPress={onClose} outlined style={styles.half} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 12, padding: moderateScale(16) },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12 },
  half: { flexBasis: 0 },
});
