/*
 * Draws one tab per section name and reports which was pressed. The selection is held by the
 * caller: a press only calls `onSection`, and the look changes once a new `section` comes back as
 * a prop.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';

/**
 * Each name serves as label, React key and reported value, and the order here is the order on
 * screen. `Section` is derived from it, so a name added here widens the type too.
 */
const sections = ['About', 'Contribution'] as const;

export type Section = (typeof sections)[number];

type SectionTabsProps = { section: Section; onSection: (section: Section) => void };

/** Chooses between a community's members and its contents. */
export const SectionTabs = ({ section, onSection }: SectionTabsProps) => (
  <View role="tablist" style={styles.row}>
    {sections.map((each) => (
      <Pressable
        key={each}
        role="tab"
        aria-selected={each === section}
        onPress={() => onSection(each)}
        style={[styles.tab, each === section && styles.selected]}
      >
        <Text style={[styles.label, each === section && styles.selectedLabel]}>{each}</Text>
      </Pressable>
    ))}
  </View>
);

/**
 * An unselected tab has a transparent border of the same width, so selecting it changes colours
 * only and the label does not shift.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(24), justifyContent: 'center' },
  tab: {
    borderBottomColor: 'transparent',
    borderBottomWidth: 2,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 8,
  },
  selected: { borderBottomColor: colors.OldPink },
  label: { color: colors.dimGray, fontFamily: fonts.medium, fontSize: size.title },
  selectedLabel: { color: colors.OldPink },
});
