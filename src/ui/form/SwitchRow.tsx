import { StyleSheet, Switch, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

type SwitchRowProps = { label: string; on: boolean; disabled?: boolean; onChange: (on: boolean) => void };

/** A browser's switch takes this colour in place of the other while it is on; the toolkit's types lack it. */
const browserLook = { activeThumbColor: colors.primaryWhite };

/** A setting that is on or off. */
export const SwitchRow = ({ label, on, disabled, onChange }: SwitchRowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Switch
      accessibilityLabel={label}
      value={on}
      disabled={disabled}
      onValueChange={onChange}
      trackColor={{ false: colors.lowGrey, true: colors.secondaryBlue }}
      thumbColor={colors.primaryWhite}
      {...browserLook}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, justifyContent: 'space-between', width: '100%' },
  label: { color: colors.OldPink, flexShrink: 1, fontFamily: fonts.medium, fontSize: size.title },
});
