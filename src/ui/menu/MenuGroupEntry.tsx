import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { AppIcon } from '../icons/AppIcon';
import { Touchable } from '../Touchable';
import { headingLook } from './MenuGroupHeading';
import { menuLook } from './menuLook';

type MenuGroupEntryProps = {
  label: string;
  /** Stands out, as the start of the rows below it. */
  heading?: boolean;
  onPress: () => void;
};

/** A row inside an open group. */
export const MenuGroupEntry = ({ label, heading, onPress }: MenuGroupEntryProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Text style={[styles.label, heading && headingLook]}>{label}</Text>
    <AppIcon name="Next" size={menuLook.markSize} color={colors.silver} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: menuLook.gap, minHeight: 44, paddingVertical: 6 },
  label: { color: colors.dimGray, flex: 1, fontFamily: fonts.regular, fontSize: size.title, minWidth: 0 },
});
