import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { pressOnSpace } from '@/ui/form/pressOnSpace';
import { AppIcon } from '@/ui/icons/AppIcon';
import { categoryGlyph } from '@/ui/icons/categoryGlyph';
import { Touchable } from '@/ui/Touchable';

type QuizCategoryTileProps = { title: string; chosen: boolean; onPress: () => void };

export function QuizCategoryTile({ title, chosen, onPress }: QuizCategoryTileProps) {
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={title}
      aria-checked={chosen}
      onPress={onPress}
      {...pressOnSpace(onPress)}
      style={styles.tile}
    >
      <View style={styles.circle}>
        {chosen && <View style={styles.cover} />}
        <AppIcon
          name={categoryGlyph(title)}
          size={moderateScale(isTablet ? 20 : 30)}
          color={chosen ? colors.primaryWhite : colors.OldPink}
        />
      </View>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

export const CIRCLE = moderateScale(isTablet ? 45 : 90);

const styles = StyleSheet.create({
  // Three in a row.
  tile: { alignItems: 'center', gap: 6, width: '30%' },
  circle: {
    alignItems: 'center',
    backgroundColor: colors.lightGray,
    borderRadius: CIRCLE / 2,
    height: CIRCLE,
    justifyContent: 'center',
    overflow: 'hidden',
    width: CIRCLE,
  },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.secondaryBlue, opacity: 0.8 },
  title: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.mediumText, maxWidth: '100%' },
});
