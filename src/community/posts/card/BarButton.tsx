import type { Ref } from 'react';
import { type PressableProps, StyleSheet, type View } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type BarButtonProps = Pick<PressableProps, 'onPress' | 'onLongPress' | 'delayLongPress' | 'disabled'> & {
  ref?: Ref<View>;
  glyph: GlyphName;
  label: string;
  color?: string;
};

/** One of the buttons under a post. */
export const BarButton = ({ glyph, label, color = colors.primaryBlack, disabled, ...control }: BarButtonProps) => (
  <Touchable {...control} accessibilityLabel={label} disabled={disabled} style={styles.button}>
    <AppIcon name={glyph} size={moderateScale(isTablet ? 14 : 20)} color={disabled ? colors.silver : color} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', height: 44, justifyContent: 'center', minWidth: 44 },
});
