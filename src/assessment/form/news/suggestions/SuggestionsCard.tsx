import { StyleSheet, Text, View } from 'react-native';
import type { SuggestedQuestion } from '@/core/records/questions';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { CheckboxListItem } from '@/ui/form/CheckboxListItem';
import { RoundedButton } from '@/ui/RoundedButton';
import type { SuggestionFilter } from '../api';
import { SuggestionList } from './SuggestionList';
import { useSuggestions } from './useSuggestions';

export type SuggestionsCardProps = {
  filter: SuggestionFilter;
  /** The ids of the questions that the form has. */
  picked: readonly string[];
  onAdd: (listed: SuggestedQuestion[], picked: SuggestedQuestion[]) => void;
  onClose: () => void;
};

/** Starts anew, with what the form has, each time it is shown. */
export function SuggestionsCard({ filter, picked, onAdd, onClose }: SuggestionsCardProps) {
  const suggestions = useSuggestions(filter, picked);
  const { list, chosen, message } = suggestions;

  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        Custom Current Affairs Data
      </Text>
      <View style={styles.top}>
        <View style={styles.topChoice}>
          <CheckboxListItem
            title={`Select top ${filter.count}`}
            isChecked={suggestions.topChosen}
            onToggle={suggestions.toggleTop}
          />
        </View>
        <Text style={styles.count}>{`Selected ${chosen.length} out of ${list.length}`}</Text>
      </View>
      <SuggestionList {...suggestions} />
      {message !== '' && (
        <Text role="alert" style={styles.message}>
          {message}
        </Text>
      )}
      <View style={styles.buttons}>
        <RoundedButton
          label="Add"
          disabled={chosen.length === 0}
          onPress={() => suggestions.confirm(onAdd)}
          style={styles.button}
        />
        <RoundedButton label="Cancel" onPress={onClose} outlined style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 20,
    gap: moderateScale(12),
    height: '90%',
    padding: moderateScale(16),
    width: isTablet ? '80%' : '94%',
  },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header, textAlign: 'center' },
  top: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  topChoice: { flex: 1 },
  count: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.description },
  message: { color: colors.red, fontFamily: fonts.regular, fontSize: size.description },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flexBasis: 0 },
});
