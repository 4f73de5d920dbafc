import { StyleSheet, Text, View } from 'react-native';
import type { SuggestedQuestion } from '@/core/records/questions';
import { plainDate } from '@/core/text/dates';
import { colors, fonts, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { pressOnSpace } from '@/ui/form/pressOnSpace';
import { TickBox } from '@/ui/form/TickBox';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type SuggestionCardProps = { item: SuggestedQuestion; selected: boolean; onToggle: () => void };

export function SuggestionCard({ item, selected, onToggle }: SuggestionCardProps) {
  const { question, createTime, category } = item;

  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={question}
      aria-checked={selected}
      onPress={onToggle}
      {...pressOnSpace(onToggle)}
      style={[styles.card, selected && styles.selected]}
    >
      <TickBox checked={selected} />
      <View style={styles.texts}>
        {createTime && <Text style={styles.detail}>{plainDate(createTime)}</Text>}
        <Text numberOfLines={2} style={styles.question}>
          {question}
        </Text>
        {category && (
          <View style={styles.category}>
            <AppIcon name="Tool-Tip_Stroke" size={14} color={colors.primaryGrey} />
            <Text style={styles.detail}>{category}</Text>
          </View>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    ...cardLook,
    alignItems: 'center',
    borderColor: 'transparent',
    borderWidth: 1.5,
    flexDirection: 'row',
    gap: 12,
    padding: 12,
  },
  selected: { borderColor: colors.Highlight },
  texts: { flex: 1, gap: 4 },
  detail: { color: colors.primaryGrey, flexShrink: 1, fontFamily: fonts.regular, fontSize: size.description },
  category: { alignItems: 'center', flexDirection: 'row', gap: 4 },
  question: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
});
