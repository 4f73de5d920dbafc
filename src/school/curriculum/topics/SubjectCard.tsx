import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { AppIcon } from '@/ui/icons/AppIcon';
import { RoundAction } from '@/ui/RoundAction';
import { Touchable } from '@/ui/Touchable';
import type { ClassSubject } from '../api';

type SubjectCardProps = {
  subject: ClassSubject;
  expanded: boolean;
  onExpand: () => void;
  onAdd: () => void;
  /** Its topics, drawn while it is expanded. */
  children: ReactNode;
};

export function SubjectCard({ subject: { name, count = 0 }, expanded, onExpand, onAdd, children }: SubjectCardProps) {
  return (
    <View role="article" aria-label={name} style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.count}>{count}</Text>
        <View style={styles.gap} />
        <RoundAction glyph="Plus_Bold" label={`Add topics to ${name}`} onPress={onAdd} />
        <Touchable
          accessibilityLabel={`Topics of ${name}`}
          aria-expanded={expanded}
          disabled={count === 0}
          hitSlop={6}
          onPress={onExpand}
          style={styles.chevron}
        >
          <AppIcon name={expanded ? 'Up' : 'Down'} size={18} color={count === 0 ? colors.lowGrey : colors.OldPink} />
        </Touchable>
      </View>
      {expanded && children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 8, padding: moderateScale(12) },
  head: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  name: { color: colors.primaryBlack, flexShrink: 1, fontFamily: fonts.medium, fontSize: size.title },
  count: {
    backgroundColor: colors.lightBlue,
    borderRadius: 12,
    color: colors.OldPink,
    // A browser would break it before the name.
    flexShrink: 0,
    fontFamily: fonts.semibold,
    fontSize: size.description,
    lineHeight: 24,
    minWidth: 24,
    overflow: 'hidden',
    paddingHorizontal: 6,
    textAlign: 'center',
  },
  gap: { flex: 1 },
  chevron: { alignItems: 'center', height: 32, justifyContent: 'center', width: 32 },
});
