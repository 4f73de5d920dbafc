import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { settings } from '@/core/settings';
import { colors, fonts, moderateScale, size } from '@/core/theme';

const emptyPicture = { uri: `${settings.IMAGE_BASE_URL}zero_data_community.png` };

/** Stands where posts or forums would. */
export const NothingYet = ({ picture = emptyPicture }: { picture?: ImageSourcePropType }) => (
  <View style={styles.place}>
    <Image source={picture} resizeMode="contain" style={styles.picture} />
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
