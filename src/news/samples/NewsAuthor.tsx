/*
 * Draws a small card with a photo, a name and a position, and opens the author screen when
 * pressed. The sample author it shows is exported, so the author page and the notifications use
 * the same name and photo.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { cardLook } from '@/ui/cardLook';
import { Touchable } from '@/ui/Touchable';

export const sampleAuthor = { name: 'Sample Author', photo: defaultUserProfilePicture };

/** The card of a sample author. */
export function NewsAuthor() {
  // The card navigates by route name and passes no parameters, so every card leads to the same
  // page.
  const navigation = useNavigation();

  return (
    <Touchable onPress={() => navigation.navigate('AuthorDetails')} style={styles.card}>
      <Picture source={sampleAuthor.photo} style={styles.photo} />
      <Text style={styles.name}>{sampleAuthor.name}</Text>
      <Text style={styles.position}>Position</Text>
    </Touchable>
  );
}

/**
 * The radius is half of this size, so the photo is a circle; change the size here and not in the
 * style.
 */
const PHOTO = moderateScale(50);

const styles = StyleSheet.create({
  card: {
    ...cardLook,
    alignItems: 'center',
    padding: 8,
    width: moderateScale(90),
  },
  photo: { backgroundColor: colors.lavenderGray, borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  name: {
    color: colors.primaryBlack,
    fontFamily: fonts.medium,
    fontSize: size.description,
    marginTop: 6,
    textAlign: 'center',
  },
  position: { color: colors.dimGray, fontFamily: fonts.italic, fontSize: size.smallText },
});
