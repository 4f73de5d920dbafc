import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { LibraryQuestion } from '@/core/records/questions';
import { colors, moderateScale } from '@/core/theme';
import { showAlert } from '@/ui/alert';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { RoundedButton } from '@/ui/RoundedButton';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import type { LibraryFilter } from './api';
import { LibraryRow } from './LibraryRow';
import { SelectAll } from './SelectAll';
import { usePicker } from './usePicker';

type LibraryPickerProps = {
  filter: LibraryFilter;
  /** What the form has already: ticked, and not to be changed. */
  added: readonly { id: string }[];
  /** Takes them back to the form. */
  onAdd: (questions: LibraryQuestion[]) => void;
};

/** Ready-made questions for a form. */
export function LibraryPicker({ filter, added, onAdd }: LibraryPickerProps) {
  const navigation = useNavigation();
  const picker = usePicker(filter, added);
  const { list, questions, chosen } = picker;
  const add = () => (chosen.length > 0 ? onAdd(chosen) : showAlert('', 'No questions selected.'));

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Question Bank Library" goBack={navigation.goBack} />
      {questions.length > 0 && <SelectAll checked={picker.isAllTicked} onChange={picker.toggleAll} />}
      <View style={styles.list}>
        <LongList
          data={questions}
          extraData={picker.isTicked}
          keyExtractor={({ questionId }) => questionId}
          renderItem={({ item: { questionId, questionText } }) => (
            <LibraryRow
              text={questionText}
              isTicked={picker.isTicked(questionId)}
              isLocked={picker.isKnown(questionId)}
              onToggle={() => picker.toggle(questionId)}
            />
          )}
          ListFooterComponent={
            <ListEnd
              list={list}
              what="questions"
              waiting={<Waiting />}
              empty={<Notice text="No questions available currently. Please check back later!" />}
            />
          }
          onEndReached={list.loadMore}
          onEndReachedThreshold={0.5}
          contentContainerStyle={styles.content}
        />
      </View>
      {questions.length > 0 && (
        <View style={styles.foot}>
          <RoundedButton label="Add Selected Questions" onPress={add} />
        </View>
      )}
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { padding: moderateScale(12) },
  foot: { backgroundColor: colors.primaryWhite, padding: moderateScale(12) },
});
