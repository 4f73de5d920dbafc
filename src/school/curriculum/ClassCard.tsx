import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { RoundAction } from '@/ui/RoundAction';
import { Touchable } from '@/ui/Touchable';
import { Tag } from '../Tag';

type ClassCardProps = {
  className: string;
  subjects: { id: string; name: string }[];
  onEdit: () => void;
  onView: () => void;
};

/** More than these are only counted. */
const SHOWN = 2;

export const ClassCard = ({ className, subjects, onEdit, onView }: ClassCardProps) => (
  <View role="article" aria-label={className} style={styles.card}>
    <View style={styles.line}>
      <Text style={styles.label}>{'Class : '}</Text>
      <Touchable accessibilityLabel={`Edit subjects of ${className}`} hitSlop={10} onPress={onEdit}>
        <Text style={styles.className}>{className}</Text>
      </Touchable>
    </View>
    <View style={styles.line}>
      <Text style={styles.label}>{'Subjects : '}</Text>
      <View style={styles.subjects}>
        {subjects.slice(0, SHOWN).map(({ id, name }) => (
          <Tag key={id}>{name}</Tag>
        ))}
        {subjects.length > SHOWN && <Text style={styles.more}>{`+${subjects.length - SHOWN}`}</Text>}
      </View>
      <RoundAction glyph="View" label={`View topics of ${className}`} diameter={34} onPress={onView} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 8, padding: moderateScale(14) },
  line: { alignItems: 'center', flexDirection: 'row', gap: 6 },
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  className: {
    color: colors.OldPink,
    fontFamily: fonts.semibold,
    fontSize: size.title,
    textDecorationLine: 'underline',
  },
  subjects: { alignItems: 'center', flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  more: {
    backgroundColor: colors.OldPink,
    borderRadius: 14,
    color: colors.primaryWhite,
    fontFamily: fonts.medium,
    fontSize: size.description,
    lineHeight: 28,
    minWidth: 28,
    overflow: 'hidden',
    paddingHorizontal: 4,
    textAlign: 'center',
  },
});
