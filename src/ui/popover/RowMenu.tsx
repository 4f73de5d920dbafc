import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { AppIcon } from '../icons/AppIcon';
import { Touchable } from '../Touchable';
import { type MenuAction, PopoverMenu } from './PopoverMenu';

type RowMenuProps = {
  /** What a screen reader calls it. */
  label: string;
  actions: MenuAction[];
  disabled?: boolean;
  busy?: boolean;
};

/** The three dots of a row. */
export const RowMenu = ({ label, actions, disabled = false, busy = false }: RowMenuProps) => (
  <PopoverMenu
    label={label}
    actions={actions}
    trigger={({ ref, open, expanded }) => (
      <Touchable
        ref={ref}
        accessibilityLabel={label}
        aria-expanded={expanded}
        aria-busy={busy}
        disabled={disabled}
        onPress={busy ? undefined : open}
        style={[styles.dots, disabled && styles.disabled]}
      >
        {busy ? (
          <ActivityIndicator size="small" color={colors.OldPink} />
        ) : (
          <AppIcon name="Ellipsis-Vertical" size={moderateScale(isTablet ? 10 : 16)} color={colors.OldPink} />
        )}
      </Touchable>
    )}
  />
);

const styles = StyleSheet.create({
  dots: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
  disabled: { opacity: 0.4 },
});
