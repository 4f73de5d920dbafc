import { StyleSheet, Text, View } from 'react-native';
import { settings } from '@/core/settings';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';

export const NoPosts = () => (
  <View style={styles.place}>
    <Picture source={`${settings.IMAGE_BASE_URL}zeroDataAnalytics.webp`} contentFit="contain" style={styles.picture} />
    <Text style={styles.text}>No Posts Uploaded!</Text>
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 12, paddingTop: moderateScale(60) },
  picture: { height: 180, width: 240 },
  text: { color: colors.dimGray, fontFamily: fonts.semibold, fontSize: size.header },
});
