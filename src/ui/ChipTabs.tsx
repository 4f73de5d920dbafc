import { useRef } from 'react';
import { type ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { ScrollRow } from './ScrollRow';
import { Touchable } from './Touchable';

type ChipTabsProps<Tab extends string> = {
  tabs: readonly Tab[];
  /** What a tab reads, where that is more than its name. */
  labelOf?: (tab: Tab) => string;
  /** How many entries a tab has, where that is said; none at 0. */
  badgeOf?: (tab: Tab) => number;
  selected: Tab;
  disabled?: boolean;
  onSelect: (tab: Tab) => void;
  color?: string;
  /** Of the names that are not selected. */
  labelColor?: string;
};

/** Tabs in a row that may be wider than the screen. */
export function ChipTabs<Tab extends string>({
  tabs,
  labelOf = (tab) => tab,
  badgeOf = () => 0,
  selected,
  disabled = false,
  onSelect,
  color = colors.OldPink,
  labelColor = color,
}: ChipTabsProps<Tab>) {
  const row = useRef<ScrollView>(null);
  const places = useRef<Partial<Record<Tab, number>>>({});
  const show = (tab: Tab, animated: boolean) =>
    row.current?.scrollTo({ x: (places.current[tab] ?? 0) - LEAD, animated });

  return (
    <ScrollRow ref={row} role="tablist" style={styles.row} contentContainerStyle={styles.chips}>
      {tabs.map((tab) => (
        <Touchable
          key={tab}
          role="tab"
          aria-selected={tab === selected}
          disabled={disabled}
          // The tab that is open at first may be the last.
          onLayout={({ nativeEvent }) => {
            places.current[tab] = nativeEvent.layout.x;
            if (tab === selected) show(tab, false);
          }}
          onPress={() => {
            show(tab, true);
            onSelect(tab);
          }}
          style={[styles.chip, { borderColor: color }, tab === selected && { backgroundColor: color }]}
        >
          <Text style={[styles.label, { color: tab === selected ? colors.primaryWhite : labelColor }]}>
            {labelOf(tab)}
          </Text>
          {badgeOf(tab) > 0 && (
            <View style={[styles.badge, { backgroundColor: tab === selected ? colors.primaryWhite : color }]}>
              <Text style={[styles.count, { color: tab === selected ? color : colors.primaryWhite }]}>
                {badgeOf(tab)}
              </Text>
            </View>
          )}
        </Touchable>
      ))}
    </ScrollRow>
  );
}

const MARGIN = 12;
/** What stays free before the chosen one: a browser's scroll button lies there. */
const LEAD = 48;

const styles = StyleSheet.create({
  row: { backgroundColor: colors.primaryWhite, flexGrow: 0 },
  chips: { gap: 10, padding: MARGIN },
  chip: {
    alignItems: 'center',
    borderRadius: 20,
    borderWidth: 1,
    flexDirection: 'row',
    gap: 6,
    justifyContent: 'center',
    minHeight: 38,
    paddingHorizontal: 14,
  },
  label: { fontFamily: fonts.medium, fontSize: size.description },
  badge: { alignItems: 'center', borderRadius: 10, justifyContent: 'center', minWidth: 20, paddingHorizontal: 5 },
  count: { fontFamily: fonts.semibold, fontSize: size.smallText, lineHeight: 20 },
});
