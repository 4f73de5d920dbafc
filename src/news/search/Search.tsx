/*
 * Holds the text of the search field and shows suggestions for it, or the earlier searches while
 * it is empty. Submitting the field, picking a suggestion and picking an earlier search all end in
 * `search`, which saves the text and opens the results.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, isLargeScreen, moderateScale } from '@/core/theme';
import { TextField } from '@/ui/form/TextField';
import { AppIcon } from '@/ui/icons/AppIcon';
import { useNewsNavigation } from '../useNewsNavigation';
import { RecentSearches } from './RecentSearches';
import { ResetButton } from './ResetButton';
import { Suggestions } from './Suggestions';
import { useRecentSearches } from './useRecentSearches';

/** Where a search begins: with a text of one's own, a topic that fits it, or an earlier search. */
export function Search() {
  const { t } = useTranslation();
  const { open } = useNewsNavigation();
  const [text, setText] = useState('');
  // Called here and not in `RecentSearches`, because a search must also be saved while suggestions
  // stand in that list's place.
  const recent = useRecentSearches();

  // The field takes over the picked text, so it is what the user finds there on coming back from
  // the results.
  const search = (token: string) => {
    setText(token);
    recent.saveSearch(token);
    open({ screen: 'SearchList', params: { title: token } });
  };
  // ' R&D ' is searched as 'R&D', and a text of spaces alone does nothing.
  const searchTyped = () => {
    if (text.trim()) search(text.trim());
  };

  // The reset button and the choice of list go by the untrimmed text, so even a single space can
  // be cleared. `keyboardShouldPersistTaps` lets a tap on a row act at once while the keyboard is
  // open, instead of only closing it.
  return (
    <View style={styles.screen}>
      <View style={styles.field}>
        <TextField
          placeholder={t('search')}
          value={text}
          onChangeText={setText}
          onSubmitEditing={searchTyped}
          returnKeyType="search"
          autoCorrect={false}
          leading={
            <AppIcon
              name="Search"
              size={moderateScale(isLargeScreen ? 12 : 18)}
              color={colors.primaryGrey}
              style={styles.glyph}
            />
          }
          trailing={text !== '' && <ResetButton onPress={() => setText('')} />}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
        {text ? <Suggestions text={text.trim()} onPick={search} /> : <RecentSearches recent={recent} onPick={search} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.primaryWhite, flex: 1 },
  field: { alignSelf: 'center', paddingVertical: moderateScale(12), width: '87%' },
  glyph: { marginLeft: 16 },
  body: { alignSelf: 'center', flexGrow: 1, paddingBottom: 20, width: '87%' },
});
