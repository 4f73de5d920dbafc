import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { useLasting } from '@/ui/useLasting';
import { useQueueState } from './useQueueState';

/** Says why it is quiet, or that articles were left out. */
export function PlaybackStatus() {
  const failures = useQueueState('failures');
  const failed = useQueueState('failed');
  const playing = useQueueState('playing');
  const loading = useQueueState('loading');
  const waiting = useLasting(playing && loading);

  if (failed) {
    return (
      <Text role="alert" style={[styles.status, styles.failure]}>
        {failures === 1 ? 'This article' : `${failures} articles`} did not load. Press Play to try again.
      </Text>
    );
  }
  if (waiting) {
    return (
      <Text role="status" style={styles.status}>
        Loading ...
      </Text>
    );
  }
  if (failures === 0) return null;
  return (
    <Text role="status" style={styles.status}>
      {failures === 1 ? 'An article that did not load was' : `${failures} articles that did not load were`} left out.
    </Text>
  );
}

const styles = StyleSheet.create({
  status: {
    color: colors.dimGray,
    flex: 1,
    fontFamily: fonts.regular,
    fontSize: size.mediumText,
    textAlign: 'center',
  },
  failure: { color: colors.deleteBtn },
});
