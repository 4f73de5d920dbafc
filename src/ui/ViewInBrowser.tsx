import { Pressable, StyleSheet, Text } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { openAddress } from '@/device/openAddress';

/** The way out for a page that cannot be shown inside the app. */
export function ViewInBrowser({ url }: { url: string }) {
  return (
    <Pressable accessibilityRole="button" style={styles.link} onPress={() => openAddress(url)}>
      <Text style={styles.label}>View in browser</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { alignItems: 'center', padding: moderateScale(12), backgroundColor: colors.primaryWhite },
  label: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.title },
});
