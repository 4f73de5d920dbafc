import { ScrollView, StyleSheet, Text } from 'react-native';
import { settings } from '@/core/settings';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';

export const NoPractice = () => (
  <ScrollView contentContainerStyle={styles.place}>
    <Picture source={`${settings.IMAGE_BASE_URL}zeroDataAnalytics.webp`} contentFit="contain" style={styles.picture} />
    <Text style={styles.text}>No questions available currently. Please check back later!</Text>
  </ScrollView>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', flexGrow: 1, gap: 16, justifyContent: 'center', padding: moderateScale(30) },
  picture: { height: 180, width: 240 },
  text: { color: colors.dimGray, fontFamily: fonts.semibold, fontSize: size.title, textAlign: 'center' },
});
