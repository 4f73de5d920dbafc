import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { SmallButton } from '@/ui/SmallButton';
import { Waiting } from '@/ui/Waiting';

type PeopleListProps<Person extends { id: string }> = {
  /** What the list is called where it could not be loaded, as "faculty". */
  what: string;
  add: { label: string; busy: boolean; onPress: () => void };
  search?: ReactNode;
  /** Missing until they have come. */
  people: readonly Person[] | undefined;
  failed: boolean;
  onRetry: () => void;
  renderPerson: (person: Person) => ReactElement;
};

/** The people around a school, with the button that adds one. */
export function PeopleList<Person extends { id: string }>({
  what,
  add,
  search,
  people,
  failed,
  onRetry,
  renderPerson,
}: PeopleListProps<Person>) {
  return (
    <>
      <View style={styles.top}>
        <View style={styles.add}>
          <SmallButton {...add} />
        </View>
        {search}
      </View>
      {failed && <Notice text={`The ${what} could not be loaded.`} onRetry={onRetry} />}
      {people ? (
        <LongList
          // Whoever has just been added comes first, and into sight.
          key={people[0]?.id}
          data={people}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => renderPerson(item)}
          keyboardShouldPersistTaps="handled"
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={<Notice text="There are no records to display" />}
          contentContainerStyle={styles.content}
        />
      ) : (
        !failed && <Waiting />
      )}
    </>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  top: { gap: moderateScale(8), paddingBottom: moderateScale(8), paddingHorizontal: moderateScale(12) },
  add: { alignItems: 'flex-end' },
  gap: { height: moderateScale(12) },
  content: { padding: moderateScale(12) },
});
