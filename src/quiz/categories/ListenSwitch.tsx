import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { SwitchRow } from '@/ui/form/SwitchRow';
import { Notice } from '@/ui/Notice';
import type { Listening } from './useListening';

const LABEL = 'Listen to your news';

/** Shows a change at once. */
export function ListenSwitch({ listening: { on, failed, reload, change } }: { listening: Listening }) {
  if (failed) return <Notice text={`The setting “${LABEL}” could not be loaded.`} onRetry={reload} />;
  return (
    <View style={styles.box}>
      <SwitchRow label={LABEL} on={on ?? false} disabled={on === undefined} onChange={change} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...cardLook, paddingHorizontal: moderateScale(16), paddingVertical: moderateScale(12) },
});
