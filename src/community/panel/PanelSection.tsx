/*
 * Draws a titled part of a panel that folds and unfolds when its heading is pressed. It keeps no
 * state of its own: the caller says whether it is open and changes that when told of a press. The
 * arrow and the expanded state for screen readers follow the same flag.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';
import { GlyphBadge } from './GlyphBadge';

type PanelSectionProps = {
  title: string;
  /** A second line in smaller letters. */
  subtitle?: string;
  open: boolean;
  /**
   * Has to change `open` in the caller, or a press has no effect.
   */
  onToggle: () => void;
  /** Leads to the whole list. */
  onMore?: () => void;
  /**
   * Mounted while the section is open, so state kept inside is lost on folding.
   */
  children: ReactNode;
};

/**
 * "View More" needs both an open section and a handler; its label includes the title, which tells
 * the links of several sections apart.
 */
export const PanelSection = ({ title, subtitle, open, onToggle, onMore, children }: PanelSectionProps) => (
  <View style={styles.section}>
    <Touchable aria-expanded={open} onPress={onToggle} style={styles.header}>
      <Text style={styles.title}>
        {title}
        {subtitle && <Text style={styles.subtitle}>{`\n${subtitle}`}</Text>}
      </Text>
      <GlyphBadge glyph={open ? 'Up' : 'Down'} diameter={moderateScale(22)} />
    </Touchable>
    {open && children}
    {open && onMore && (
      <Touchable accessibilityLabel={`View More: ${title}`} onPress={onMore} style={styles.more}>
        <Text style={styles.moreText}>View More</Text>
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  section: { borderBottomColor: colors.lavenderGray, borderBottomWidth: 1, paddingVertical: 6 },
  header: { alignItems: 'center', flexDirection: 'row', gap: 10, minHeight: 44 },
  title: { color: colors.OldPink, flex: 1, fontFamily: fonts.semibold, fontSize: size.title },
  subtitle: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  more: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 40, paddingHorizontal: 4 },
  moreText: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.description },
});
