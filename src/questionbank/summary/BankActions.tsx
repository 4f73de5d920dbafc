import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { SmallButton } from '@/ui/SmallButton';

/** Leads to the files that can be made of the questions, and to those that were. */
export function BankActions({ hasHistory }: { hasHistory: boolean }) {
  const navigation = useNavigation();
  return (
    <View style={styles.bar}>
      {hasHistory && (
        <SmallButton glyph="View" label="History" onPress={() => navigation.navigate('DownloadQueBankHistory')} />
      )}
      <SmallButton glyph="Download" label="Download" onPress={() => navigation.navigate('DownloadQuesBankLibrary')} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    borderTopColor: colors.lowGrey,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: moderateScale(10),
    justifyContent: 'flex-end',
    paddingHorizontal: moderateScale(12),
    paddingTop: moderateScale(12),
  },
});
