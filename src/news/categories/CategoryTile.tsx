import { StyleSheet, Text } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { AppIcon } from '@/ui/icons/AppIcon';
import { categoryGlyph } from '@/ui/icons/categoryGlyph';
import { Touchable } from '@/ui/Touchable';
import { useNewsNavigation } from '../useNewsNavigation';

type CategoryTileProps = {
  title: string;
  /** Missing for visitors. */
  userId?: string | null;
};

/** A news category, which opens its news. */
export function CategoryTile({ title, userId }: CategoryTileProps) {
  const { open } = useNewsNavigation();
  const press = () => open({ screen: 'CategoryDetails', params: { name: title, userId } });

  return (
    <Touchable accessibilityLabel={title} onPress={press} style={styles.tile}>
      <AppIcon name={categoryGlyph(title)} size={moderateScale(isLargeScreen ? 18 : 30)} color={colors.OldPink} />
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

export const tileSize = {
  height: moderateScale(isLargeScreen ? 55 : 92),
  width: moderateScale(isLargeScreen ? 60 : 100),
};

const styles = StyleSheet.create({
  tile: {
    ...tileSize,
    ...cardLook,
    alignItems: 'center',
    gap: 8,
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
  title: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.mediumText, maxWidth: '100%' },
});
