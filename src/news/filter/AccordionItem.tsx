import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, isTablet, moderateScale, normalize, size } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type AccordionItemProps = {
  iconName: GlyphName;
  title: string;
  /** How many options are chosen; none draws the button in grey. */
  count: number;
  onFilterClick: () => void;
};

/** The round button of one filter. */
export function AccordionItem({ iconName, title, count, onFilterClick }: AccordionItemProps) {
  return (
    <View>
      <Touchable
        accessibilityLabel={count > 0 ? `${title}, ${count} selected` : title}
        onPress={onFilterClick}
        style={styles.item}
      >
        <View style={styles.circle}>
          <AppIcon
            name={iconName}
            size={normalize(isLargeScreen ? 15 : 35)}
            color={count > 0 ? colors.primarySky : colors.lowGrey}
          />
        </View>
        <Text style={[styles.title, count > 0 && styles.chosen]}>{title}</Text>
      </Touchable>
      {count > 0 && (
        <View aria-hidden style={styles.badge}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
    </View>
  );
}

const DIAMETER = moderateScale(isLargeScreen ? 60 : 80);
const BADGE = moderateScale(isTablet ? 10 : 20);

const styles = StyleSheet.create({
  item: { alignItems: 'center', gap: 8 },
  circle: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderRadius: DIAMETER / 2,
    boxShadow: '0 2px 8px #00000033',
    height: DIAMETER,
    justifyContent: 'center',
    width: DIAMETER,
  },
  badge: {
    alignItems: 'center',
    backgroundColor: colors.secondaryBlue,
    borderRadius: BADGE / 2,
    height: BADGE,
    justifyContent: 'center',
    // At the edge of the circle.
    left: '50%',
    marginLeft: DIAMETER / 2 - BADGE,
    minWidth: BADGE,
    pointerEvents: 'none',
    position: 'absolute',
    top: 0,
  },
  count: { color: colors.primaryWhite, fontFamily: fonts.bold, fontSize: BADGE * 0.55 },
  // Darker than the glyph: a text has to be legible.
  title: { color: colors.primaryGrey, fontFamily: fonts.medium, fontSize: size.title },
  chosen: { color: colors.secondaryBlue },
});
