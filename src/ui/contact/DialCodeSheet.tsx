import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { appWindow } from '@/device/window';
import { BottomSheet } from '../BottomSheet';
import { fieldText } from '../form/FormField';
import { TextField } from '../form/TextField';
import { Touchable } from '../Touchable';
import { CountryFlag } from './CountryFlag';
import { countryListJson, type DialCode } from './countryListJson';

type DialCodeSheetProps = {
  visible: boolean;
  searchPlaceholder: string;
  /** The sheet has closed. */
  onSelect: (dialCode: DialCode) => void;
  onClose: () => void;
};

/** Chooses the calling code of a profile's phone number. */
export function DialCodeSheet({ visible, searchPlaceholder, onSelect, onClose }: DialCodeSheetProps) {
  // Kept for the next opening.
  const [search, setSearch] = useState('');
  const wanted = search.toLowerCase();

  return (
    <BottomSheet visible={visible} title="Select Country Code" height={appWindow.height * 0.7} onClose={onClose}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          Select Country Code
        </Text>
        <TextField
          autoCorrect={false}
          enterKeyHint="search"
          placeholder={searchPlaceholder}
          value={search}
          onChangeText={setSearch}
        />
      </View>
      <FlatList
        data={countryListJson.filter(({ name }) => name.toLowerCase().includes(wanted))}
        keyExtractor={({ name }) => name}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<Text style={styles.none}>Nothing found</Text>}
        renderItem={({ item }) => (
          <Touchable
            onPress={() => {
              onClose();
              onSelect(item);
            }}
            style={styles.choice}
          >
            <CountryFlag flag={item.flag} />
            <Text style={[fieldText, styles.name]}>{`${item.name} - ${item.phone_code}`}</Text>
          </Touchable>
        )}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: { gap: 12, paddingBottom: 8, paddingHorizontal: 20 },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header, textAlign: 'center' },
  choice: {
    alignItems: 'center',
    borderBottomColor: colors.opTransparentBlack,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 20,
    paddingVertical: 12,
  },
  name: { flex: 1 },
  none: { ...fieldText, color: colors.dimGray, padding: 20, textAlign: 'center' },
});
