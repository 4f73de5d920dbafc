import { Pressable, StyleSheet, Text, View } from 'react-native';
import { userReactionIcon } from '@/core/text/posts';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import type { ReactionCounts } from './api';
import { type ReactionTab, reactionTabs, tabNames } from './reactionKinds';

/** Those that somebody has chosen. */
const tabsWith = (counts: ReactionCounts) =>
  reactionTabs.filter((tab) => (counts[tab.toLowerCase() as Lowercase<ReactionTab>] ?? 0) > 0);

type ReactionTabsProps = {
  counts: ReactionCounts;
  active: ReactionTab;
  onChange: (tab: ReactionTab) => void;
};

export const ReactionTabs = ({ counts, active, onChange }: ReactionTabsProps) => (
  <View role="tablist" style={styles.row}>
    {tabsWith(counts).map((tab) => {
      const isActive = tab === active;
      const color = isActive ? colors.Highlight : colors.OldPink;
      return (
        <Pressable
          key={tab}
          role="tab"
          aria-label={tabNames[tab]}
          aria-selected={isActive}
          onPress={() => onChange(tab)}
          style={[styles.tab, { borderBottomColor: color }]}
        >
          {tab === 'ALL' ? (
            <Text style={[styles.all, isActive && styles.active, { color }]}>{tabNames[tab]}</Text>
          ) : (
            <AppIcon name={userReactionIcon(tab)} size={moderateScale(18)} color={color} />
          )}
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6, justifyContent: 'space-evenly' },
  tab: { alignItems: 'center', borderBottomWidth: 2, height: 44, justifyContent: 'center', minWidth: 36 },
  all: { fontFamily: fonts.regular, fontSize: size.title },
  active: { fontFamily: fonts.bold },
});
