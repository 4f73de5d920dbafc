import { StyleSheet, Text } from 'react-native';
import { colors } from '@/core/theme';
import { AppIcon, type GlyphName } from '../icons/AppIcon';
import { Touchable } from '../Touchable';
import { menuLook } from './menuLook';

type MenuRowProps = {
  icon?: GlyphName;
  label: string;
  /** "Up" and "Down" for a row that opens in place. */
  mark?: 'Next' | 'Up' | 'Down';
  onPress: () => void;
};

/** A row of a menu, which leads somewhere or opens in place. */
export const MenuRow = ({ icon, label, mark, onPress }: MenuRowProps) => (
  <Touchable
    aria-expanded={mark === 'Up' || mark === 'Down' ? mark === 'Up' : undefined}
    onPress={onPress}
    style={[menuLook.row, mark !== 'Up' && menuLook.end]}
  >
    {icon && <AppIcon name={icon} size={menuLook.iconSize} color={colors.OldPink} />}
    <Text style={[menuLook.label, styles.label]}>{label}</Text>
    {mark && <AppIcon name={mark} size={menuLook.markSize} color={colors.dimGray} />}
  </Touchable>
);

const styles = StyleSheet.create({
  // Breaks a long word in a browser.
  label: { flex: 1, minWidth: 0 },
});
