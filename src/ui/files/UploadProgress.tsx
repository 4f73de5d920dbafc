import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

/** Covers a picture while it is uploaded; `share` goes from 0 to 1. */
export function UploadProgress({ share }: { share: number }) {
  const percent = Math.round(share * 100);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Uploading"
      accessibilityValue={{ min: 0, max: 100, now: percent }}
      style={styles.progress}
    >
      <ActivityIndicator aria-hidden color={colors.primaryWhite} />
      <Text style={styles.percent}>{percent}%</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  progress: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: '#000000B3',
    gap: 6,
    justifyContent: 'center',
  },
  percent: { color: colors.primaryWhite, fontFamily: fonts.medium, fontSize: size.description },
});
