import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { colors, moderateScale } from '@/core/theme';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { TextField } from '@/ui/form/TextField';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { DataTable } from './DataTable';
import { useAppeared } from './useAppeared';

/** Who took part in an assessment, and with what result. */
export function Appeared() {
  const navigation = useNavigation();
  const { item } = useParams('Appeared');
  const appeared = useAppeared(item?.id, item?.studentClass);
  const { rows, failed, nothingToLoad } = appeared;

  return (
    <ScreenWithPadding>
      <ProfileHeader title={item?.code ? `Appeared-${item.code}` : 'Appeared'} goBack={navigation.goBack} />
      <View style={styles.search}>
        <View style={styles.class}>
          <ChoiceField
            {...appeared.classField}
            label="Class"
            hideLabel
            onSelect={({ value }) => appeared.chooseClass(value)}
            placeholder="All"
          />
        </View>
        <View style={styles.name}>
          <TextField
            autoCorrect={false}
            enterKeyHint="search"
            placeholder="Search for candidate"
            value={appeared.text}
            onChangeText={appeared.changeText}
          />
        </View>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled">
        {failed && <Notice text="The results could not be loaded." onRetry={appeared.reload} />}
        {rows && rows.length > 0 && <DataTable data={rows} direction={appeared.direction} onSort={appeared.sort} />}
        {(nothingToLoad || rows?.length === 0) && <Notice text="There are no records to display" />}
        {!rows && !failed && !nothingToLoad && (
          <ActivityIndicator size="large" color={colors.OldPink} style={styles.spinner} />
        )}
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', gap: moderateScale(10), padding: moderateScale(12) },
  class: { flex: 1 },
  name: { flex: 2 },
  spinner: { padding: moderateScale(30) },
});
