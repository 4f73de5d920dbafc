import { StyleSheet, Text, View } from 'react-native';
import { formatTime } from '@/core/text/formatTime';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { PlaybackStatus } from './PlaybackStatus';
import { useQueueState } from './useQueueState';

/** How far the current clip has been played. */
export function PlaybackProgress({ expectedDuration }: { expectedDuration: number }) {
  const position = useQueueState('position');
  const duration = useQueueState('duration');
  const percent = duration > 0 ? Math.min(100, (position / duration) * 100) : 0;

  return (
    <View style={styles.place}>
      <View
        accessibilityRole="progressbar"
        accessibilityLabel="Played"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(percent)}
        style={styles.bar}
      >
        <View style={[styles.fill, { width: `${percent}%` }]} />
        <View style={[styles.dot, { left: `${percent}%` }]} />
      </View>
      <View style={styles.times}>
        <Text style={styles.time}>{formatTime(position)}</Text>
        <PlaybackStatus />
        <Text style={styles.time}>{formatTime(duration || expectedDuration)}</Text>
      </View>
    </View>
  );
}

const DOT = 12;

const styles = StyleSheet.create({
  place: { paddingHorizontal: moderateScale(20), paddingTop: 12 },
  bar: { backgroundColor: colors.lightGrayishBlue, borderRadius: 2, height: 4 },
  fill: { backgroundColor: colors.OldPink, borderRadius: 2, height: 4 },
  dot: {
    backgroundColor: colors.OldPink,
    borderRadius: DOT / 2,
    height: DOT,
    marginLeft: -DOT / 2,
    position: 'absolute',
    top: 2 - DOT / 2,
    width: DOT,
  },
  // Tall enough for two lines between the times, so that nothing moves when they come.
  times: { flexDirection: 'row', gap: 8, justifyContent: 'space-between', marginTop: 10, minHeight: 40 },
  time: {
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.mediumText,
    fontVariant: ['tabular-nums'],
  },
});
