/*
 * Shows a picture with a line of text below it, for a list that has nothing in it.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';

export function NothingFound({ picture, text }: { picture: ImageSourcePropType; text: string }) {
  return (
    <View style={styles.place}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * The picture is fitted whole into a box of 240 by 180, so one of other proportions leaves space
 * rather than being cropped.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 12, paddingTop: moderateScale(40) },
  picture: { height: 180, width: 240 },
  text: { color: colors.dimGray, fontFamily: fonts.semibold, fontSize: size.header },
});
