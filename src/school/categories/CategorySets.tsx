import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { classLabel } from '@/core/text/classes';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { notLoaded } from '@/ui/form/notLoaded';
import { AppIcon } from '@/ui/icons/AppIcon';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { useQuestion } from '@/ui/question/useQuestion';
import { SmallButton } from '@/ui/SmallButton';
import { type Reload, showStored } from '@/ui/showStored';
import { classesLeft } from '../configuredClasses';
import { AddCategories } from './AddCategories';
import { type ClassCategorySet, deleteInstitudeCategory } from './api';
import { CategoryCard } from './CategoryCard';
import { EditCategories } from './EditCategories';
import { useNewsCategories } from './useNewsCategories';

type CategorySetsProps = {
  instituteId: string;
  classes: readonly string[];
  sets: readonly ClassCategorySet[];
  reload: Reload;
};

/** "WORLD" reads "World". */
const categoryLabel = (name: string) => name.charAt(0) + name.slice(1).toLowerCase();

/** The news of each class, and the forms that change them. */
export function CategorySets({ instituteId, classes, sets, reload }: CategorySetsProps) {
  const [adding, setAdding] = useState(false);
  const [edited, setEdited] = useState<ClassCategorySet>();
  const question = useQuestion();
  const categories = useNewsCategories();
  const choices = categories.data?.map((name) => ({ value: name, label: categoryLabel(name) })) ?? null;
  const offered = { choices, notice: notLoaded(categories) };

  const titleOf = ({ studentClass }: ClassCategorySet) =>
    classes.includes(studentClass) ? classLabel(studentClass) : 'Name not found';

  const remove = ({ studentClass }: ClassCategorySet) =>
    question.ask({
      message: 'Are you sure you want to remove this class?',
      send: async () => {
        await deleteInstitudeCategory(instituteId, studentClass);
        await showStored(reload);
      },
    });

  return (
    <>
      <View style={styles.add}>
        <SmallButton label="+ Category" onPress={() => setAdding(!adding)} />
      </View>
      {adding && (
        <AddCategories
          instituteId={instituteId}
          classes={classesLeft(classes, sets)}
          categories={offered}
          reload={reload}
          onClose={() => setAdding(false)}
        />
      )}
      {sets.length === 0 && (
        <View style={styles.none}>
          <AppIcon name="Category" size={60} color={colors.silver} />
          <Text style={styles.noneText}>No category available</Text>
        </View>
      )}
      {sets.map((set) => (
        <CategoryCard
          key={set.studentClass}
          title={titleOf(set)}
          categories={set.categoryTypeList}
          onEdit={() => setEdited(set)}
          onRemove={() => remove(set)}
        />
      ))}
      {edited && (
        <EditCategories
          title={titleOf(edited)}
          instituteId={instituteId}
          set={edited}
          categories={offered}
          reload={reload}
          onClose={() => setEdited(undefined)}
        />
      )}
      <QuestionDialogs question={question} />
    </>
  );
}

const styles = StyleSheet.create({
  add: { alignItems: 'flex-end' },
  none: { alignItems: 'center', gap: 12, padding: moderateScale(40) },
  noneText: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title },
});
