import { StyleSheet } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type AddButtonProps = {
  /** What a screen reader calls it. */
  label: string;
  /** Turns the plus into a cross; left out where nothing unfolds. */
  expanded?: boolean;
  onPress: () => void;
};

/** The round "+" at the lower right of a screen. */
export const AddButton = ({ label, expanded, onPress }: AddButtonProps) => (
  <Touchable
    accessibilityLabel={label}
    aria-expanded={expanded}
    onPress={onPress}
    style={[styles.disc, expanded && styles.turned]}
  >
    <AppIcon name="Plus_Bold" size={moderateScale(isTablet ? 16 : 24)} color={colors.primaryWhite} />
  </Touchable>
);

const DIAMETER = moderateScale(isTablet ? 35 : 50);

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    backgroundColor: colors.buttonColor,
    borderRadius: DIAMETER / 2,
    bottom: moderateScale(20),
    boxShadow: '0 2px 8px #00000040',
    height: DIAMETER,
    justifyContent: 'center',
    position: 'absolute',
    right: moderateScale(20),
    width: DIAMETER,
    // Above the actions that unfold from behind it.
    zIndex: 1,
  },
  turned: { transform: [{ rotate: '45deg' }] },
});
