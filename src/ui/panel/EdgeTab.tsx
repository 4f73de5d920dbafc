import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { AppIcon } from '../icons/AppIcon';
import { Touchable } from '../Touchable';

type EdgeTabProps = {
  /** Else it closes the panel. */
  opens?: boolean;
  /** What a screen reader calls it. */
  label: string;
  onPress: () => void;
  /** Its place and its size. */
  style: StyleProp<ViewStyle>;
};

/** Sticks out of an edge: opens a side panel, or closes it. */
export const EdgeTab = ({ opens = false, label, onPress, style }: EdgeTabProps) => (
  <Touchable accessibilityLabel={label} hitSlop={{ right: 12 }} onPress={onPress} style={[styles.tab, style]}>
    <AppIcon
      name={opens ? 'Double-Rifght-Angle-Arrow_Bold' : 'Double-Left-Angle-Arrow_Bold'}
      size={moderateScale(isTablet ? 12 : opens ? 14 : 18)}
      color={colors.primaryWhite}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  tab: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    borderBottomRightRadius: 10,
    borderTopRightRadius: 10,
    justifyContent: 'center',
    position: 'absolute',
    zIndex: 1,
  },
});
