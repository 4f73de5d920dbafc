import { Image, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';

export const NoPosts = () => (
  <View style={styles.place}>
    <Image source={require('../../../assets/images/SearchZero.png')} resizeMode="contain" style={styles.picture} />
    <Text style={styles.title}>Oops! It looks like there's no data to display right now</Text>
    <Text style={styles.text}>Please check back soon for updates!</Text>
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 8, padding: moderateScale(30) },
  picture: { height: 180, width: 240 },
  title: { color: colors.dimGray, fontFamily: fonts.semibold, fontSize: size.header, textAlign: 'center' },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'center' },
});
