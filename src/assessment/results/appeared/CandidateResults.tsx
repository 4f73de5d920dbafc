import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { TextField } from '@/ui/form/TextField';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import type { AppearedRow } from '../records';
import type { AppearedState } from './useAppeared';

type CandidateResultsProps = {
  /** What they took part in; stands behind "Appeared". */
  name: string | undefined;
  appeared: AppearedState;
  /** Draws the results, once there are some. */
  children: (rows: readonly AppearedRow[]) => ReactNode;
};

/** The screen that finds candidates' results by class and name. */
export function CandidateResults({ name, appeared, children }: CandidateResultsProps) {
  const navigation = useNavigation();
  const { rows, failed, nothingToLoad } = appeared;

  return (
    <ScreenWithPadding>
      <ProfileHeader title={name ? `Appeared-${name}` : 'Appeared'} goBack={navigation.goBack} />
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
        {rows && rows.length > 0 && children(rows)}
        {(nothingToLoad || rows?.length === 0) && <Notice text="There are no records to display" />}
        {!rows && !failed && !nothingToLoad && <Waiting />}
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', gap: moderateScale(10), padding: moderateScale(12) },
  class: { flex: 1 },
  name: { flex: 2 },
});
