import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { RoundAction } from '@/ui/RoundAction';
import { ScrollRow } from '@/ui/ScrollRow';
import { Tag } from '../Tag';

type CategoryCardProps = {
  title: string;
  categories: readonly string[];
  onEdit: () => void;
  onRemove: () => void;
};

export const CategoryCard = ({ title, categories, onEdit, onRemove }: CategoryCardProps) => (
  <View role="article" aria-label={title} style={styles.card}>
    <View style={styles.head}>
      <Text style={styles.title}>{title}</Text>
      <RoundAction glyph="Edit" label={`Edit ${title}`} onPress={onEdit} />
      <RoundAction glyph="Delet_Stroke" label={`Remove ${title}`} onPress={onRemove} />
    </View>
    <ScrollRow contentContainerStyle={styles.row}>
      {categories.map((name) => (
        <Tag key={name}>{name}</Tag>
      ))}
    </ScrollRow>
  </View>
);

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 10, padding: moderateScale(14) },
  head: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  title: { color: colors.OldPink, flex: 1, fontFamily: fonts.semibold, fontSize: size.title },
  row: { gap: 8 },
});
