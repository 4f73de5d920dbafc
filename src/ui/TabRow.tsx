import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

type TabRowProps<Tab extends string> = {
  /** The labels, in order. */
  tabs: Readonly<Record<Tab, string>>;
  active: Tab;
  onChange: (tab: Tab) => void;
  /** Of the tab that is open. */
  color?: string;
};

/** Tabs of equal width, above what they choose between. */
export function TabRow<Tab extends string>({ tabs, active, onChange, color = colors.OldPink }: TabRowProps<Tab>) {
  return (
    <View role="tablist" style={styles.row}>
      {(Object.keys(tabs) as Tab[]).map((tab) => (
        <Pressable
          key={tab}
          role="tab"
          aria-selected={tab === active}
          onPress={() => onChange(tab)}
          style={[styles.tab, tab === active && { borderBottomColor: color }]}
        >
          <Text style={[styles.label, tab === active && { color }]}>{tabs[tab]}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: colors.primaryWhite, flexDirection: 'row' },
  tab: {
    alignItems: 'center',
    borderBottomColor: colors.borderColor,
    borderBottomWidth: 2,
    flex: 1,
    height: 46,
    justifyContent: 'center',
  },
  label: { color: colors.primaryGrey, fontFamily: fonts.semibold, fontSize: size.title, textTransform: 'uppercase' },
});
