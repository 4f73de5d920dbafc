import { StyleSheet, Text, View } from 'react-native';
import { paddedDate } from '@/core/text/dates';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';

/** The day on which something was written. */
export function DateLine({ time }: { time: number | string | undefined }) {
  const day = paddedDate(time);
  if (!day) return null;
  return (
    <View style={styles.line}>
      <AppIcon name="Time" size={moderateScale(isTablet ? 7 : 12)} color={colors.dimGray} />
      <Text style={styles.text}>{day}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: 5 },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.smallText },
});
