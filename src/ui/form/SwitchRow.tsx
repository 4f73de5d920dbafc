import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { ReusableSwitch } from './ReusableSwitch';

type SwitchRowProps = { label: string; on: boolean; disabled?: boolean; onChange: (on: boolean) => void };

/** A setting that is on or off. */
export const SwitchRow = ({ label, on, disabled, onChange }: SwitchRowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <ReusableSwitch label={label} value={on} disabled={disabled} onValueChange={onChange} />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, justifyContent: 'space-between', width: '100%' },
  label: { color: colors.OldPink, flexShrink: 1, fontFamily: fonts.medium, fontSize: size.title },
});
