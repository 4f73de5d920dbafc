/*
 * Shows the flash cards under a row with a period choice and a search field. Both fields write to
 * the state in `useFlashcards`, which loads the cards for them, and the result comes back here as
 * a list, a retry notice or a waiting sign. A tap opens the details with the whole narrowed list
 * and the tapped position, so that the reader can step on to the neighbouring cards from there.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { TextField } from '@/ui/form/TextField';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { periods } from '../periods';
import { FlashcardRow } from './FlashcardRow';
import { useFlashcards } from './useFlashcards';

/** What is worth remembering, on cards to look through. */
export function Flashcards() {
  const navigation = useNavigation();
  const { data: cards, failed, reload, searchText, setSearchText, period, setPeriod } = useFlashcards();

  // Cards are checked before `failed`, so cards at hand stay on show even if a load is marked as
  // failed. An empty array counts as loaded and leads to the list's own notice, not to waiting.
  return (
    <ScreenWithPadding>
      <ProfileHeader title="Flash Cards" goBack={navigation.goBack} />
      <View style={styles.filter}>
        <View style={styles.field}>
          <ChoiceField
            label="Date"
            hideLabel
            placeholder="Select Type"
            choices={periods}
            selected={periods.find(({ value }) => value === period) ?? null}
            onSelect={({ value }) => setPeriod(periods.find((each) => each.value === value)?.value ?? '')}
          />
        </View>
        <View style={styles.field}>
          <TextField
            placeholder="Search"
            enterKeyHint="search"
            autoCorrect={false}
            value={searchText}
            onChangeText={setSearchText}
          />
        </View>
      </View>
      {cards ? (
        <LongList
          data={cards}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <FlashcardRow
              card={item}
              onPress={() => navigation.navigate('FlashcardDetails', { cardIndex: index, cardList: cards })}
            />
          )}
          keyboardShouldPersistTaps="handled"
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={<Notice text="There are no records to display" />}
          contentContainerStyle={styles.list}
        />
      ) : failed ? (
        <Notice text="The flash cards could not be loaded." onRetry={reload} />
      ) : (
        <Waiting />
      )}
    </ScreenWithPadding>
  );
}

/**
 * Kept outside the component so that its identity is the same at each render; a new function each
 * time would make React mount the separators anew.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * The filter row has no bottom padding because the list brings its own at the top.
 */
const styles = StyleSheet.create({
  filter: { flexDirection: 'row', gap: moderateScale(10), padding: moderateScale(12), paddingBottom: 0 },
  field: { flex: 1 },
  list: { padding: moderateScale(12) },
  gap: { height: moderateScale(12) },
});
