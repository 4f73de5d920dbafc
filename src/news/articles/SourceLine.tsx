import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { NewsArticle } from '@/core/records/articles';
import { formatEpochDate } from '@/core/text/dates';
import { colors, fonts, size } from '@/core/theme';
import { linkTo } from '@/ui/linkTo';
import { openSourcePage, sourcePage } from './articleLinks';

type SourceLineProps = {
  item: NewsArticle;
  /** Begins the link; the publisher's name follows. */
  lead: string;
  style: StyleProp<ViewStyle>;
};

/** The foot of an article's card. It lies over the card's own button, which takes every press beside the link. */
export function SourceLine({ item, lead, style }: SourceLineProps) {
  const navigation = useNavigation();
  return (
    <View style={[styles.line, style]}>
      <Text
        {...linkTo(sourcePage(item) || '#', () => openSourcePage(item, navigation))}
        numberOfLines={2}
        style={styles.link}
      >
        {lead} {item.name}
      </Text>
      <Text numberOfLines={1} style={styles.date}>
        {formatEpochDate(item.createTime)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  link: { color: colors.secondaryBlue, flexShrink: 1, fontFamily: fonts.regular, fontSize: size.linkText },
  date: {
    color: colors.dimGray,
    flexShrink: 0,
    fontFamily: fonts.regular,
    fontSize: size.linkText,
    pointerEvents: 'none',
  },
});
