import { StyleSheet, Text, View } from 'react-native';
import type { QuizCard } from '@/core/records/quiz';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { CheckBox } from '@/ui/form/CheckBox';
import { Touchable } from '@/ui/Touchable';

type CardRowProps = {
  card: QuizCard;
  /** Opens the article. */
  onPress: () => void;
  checked?: boolean;
  /** Missing where the card cannot be chosen. */
  onCheck?: () => void;
};

export function CardRow({ card: { header = '', category }, onPress, checked = false, onCheck }: CardRowProps) {
  return (
    <View style={styles.row}>
      {onCheck && <CheckBox checked={checked} onChange={onCheck} label={`Choose ${header}`} />}
      <Touchable onPress={onPress} style={styles.texts}>
        <Text numberOfLines={2} style={styles.header}>
          {header}
        </Text>
        <Text style={styles.category}>{category}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderBottomColor: colors.lavenderGray,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 14,
    paddingHorizontal: moderateScale(16),
  },
  texts: { flex: 1, gap: 2, paddingVertical: 12 },
  header: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  category: { color: colors.secondaryBlue, fontFamily: fonts.medium, fontSize: size.smallText },
});
