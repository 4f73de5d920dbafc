import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';

type DeleteAccountRowProps = { disabled: boolean; onPress: () => void };

export const DeleteAccountRow = ({ disabled, onPress }: DeleteAccountRowProps) => (
  <Touchable disabled={disabled} onPress={onPress} style={styles.row}>
    <Text style={[styles.label, disabled && styles.disabled]}>Delete My Account</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { justifyContent: 'center', minHeight: 52 },
  label: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  disabled: { color: colors.lowGrey },
});
