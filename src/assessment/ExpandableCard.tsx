import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { CellRow } from './Cell';

type ExpandableCardProps = {
  /** What it is about, for a screen reader. */
  label: string;
  /** The cells that always show. */
  head: ReactNode;
  /** Always shows below. */
  end?: ReactNode;
  /** Show while it is open. */
  children: ReactNode;
};

export function ExpandableCard({ label, head, end, children }: ExpandableCardProps) {
  const [expanded, setExpanded] = useState(false);
  const toggle = () => setExpanded(!expanded);

  return (
    <View style={styles.card}>
      {/* The button does the same, and the head can have a button of its own. */}
      <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.head}>
        <CellRow>{head}</CellRow>
      </Pressable>
      {expanded && children}
      {end}
      <Touchable
        accessibilityLabel={`Details of ${label}`}
        aria-expanded={expanded}
        hitSlop={10}
        onPress={toggle}
        style={styles.toggle}
      >
        <AppIcon name={expanded ? 'Up' : 'Down'} size={14} color={colors.primaryWhite} />
      </Touchable>
    </View>
  );
}

// In the corner, clear of the last column.
const TOGGLE = 20;

const styles = StyleSheet.create({
  card: { ...cardLook, gap: moderateScale(12), padding: moderateScale(12) },
  head: { outlineStyle: 'solid', outlineWidth: 0 },
  toggle: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    borderRadius: TOGGLE / 2,
    height: TOGGLE,
    justifyContent: 'center',
    position: 'absolute',
    right: 2,
    top: 2,
    width: TOGGLE,
  },
});
