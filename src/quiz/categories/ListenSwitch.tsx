import { StyleSheet, Switch, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { Notice } from '@/ui/Notice';
import type { Listening } from './useListening';

const LABEL = 'Listen to your news';
/** A browser's switch takes this colour in place of the other while it is on; the toolkit's types lack it. */
const browserLook = { activeThumbColor: colors.primaryWhite };

/** Shows the setting as the service has it, also while a change is on its way. */
export function ListenSwitch({ listening: { on, failed, reload, change } }: { listening: Listening }) {
  if (failed) return <Notice text={`The setting “${LABEL}” could not be loaded.`} onRetry={reload} />;
  return (
    <View style={styles.box}>
      <Text style={styles.label}>{LABEL}</Text>
      <Switch
        accessibilityLabel={LABEL}
        value={on ?? false}
        disabled={on === undefined}
        onValueChange={change}
        trackColor={{ false: colors.lowGrey, true: colors.secondaryBlue }}
        thumbColor={colors.primaryWhite}
        {...browserLook}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...cardLook,
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(12),
  },
  label: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.title },
});
