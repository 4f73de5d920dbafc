/*
 * Builds a birthday card by stacking a photo, a frame and a ribbon with the name in one square,
 * with the class near its lower edge and an optional message below. All positions in the square
 * are fractions of `SIDE`, so the whole stack grows and shrinks together.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import { convertToClass } from '@/core/text/classes';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { cardLook } from '@/ui/cardLook';
import type { BirthdayWish } from '../records';

/**
 * The wish differs from card to card. A missing or empty `message` leaves its line out altogether.
 */
type BirthdayCardProps = {
  wish: BirthdayWish;
  /** The same for everybody. */
  message?: string;
};

/** "Class - 7"; a class beyond the twelve is shown as it comes. */
function classText(value: string) {
  // `convertToClass` handing back its input unchanged is taken to mean that no level was found, so
  // the text goes out without the prefix.
  const level = convertToClass(value);
  return level === value ? value : `Class - ${level}`;
}

/**
 * The order of the children is the order of painting: photo, frame over its rim, ribbon over both,
 * then the class. A wish without an attachment gets the default profile picture.
 */
export const BirthdayCard = ({ wish: { username, studentClass, attachment }, message }: BirthdayCardProps) => (
  <View role="article" aria-label={username} style={styles.card}>
    <Text style={styles.title}>HAPPY BIRTHDAY</Text>
    <View style={styles.picture}>
      <Picture
        source={attachment ? attachment.attachmentUrl : defaultUserProfilePicture}
        contentFit="cover"
        style={styles.photo}
      />
      <Image source={require('../../../../assets/images/ic_birthday_frame.png')} style={styles.frame} />
      <View style={styles.ribbon}>
        <Image source={require('../../../../assets/images/ic_ribbon.png')} style={styles.frame} />
        <Text numberOfLines={1} style={styles.name}>
          {username}
        </Text>
      </View>
      {studentClass && <Text style={styles.class}>{classText(studentClass)}</Text>}
    </View>
    {Boolean(message) && <Text style={styles.message}>{message}</Text>}
  </View>
);

/**
 * At 270 the photo is 172.8 wide and high and runs from 21.6 to 194.4 down the square. The ribbon
 * starts at 178.2, so it covers the lowest 16.2 of the photo. The photo's radius is half its side,
 * which makes it a circle; change both together.
 */
const SIDE = moderateScale(270);

const styles = StyleSheet.create({
  card: { ...cardLook, alignItems: 'center', gap: moderateScale(12), padding: moderateScale(16) },
  title: { color: colors.OldPink, fontFamily: fonts.bold, fontSize: moderateScale(22), letterSpacing: 1 },
  picture: { alignItems: 'center', height: SIDE, width: SIDE },
  // Fills the window of the frame, and a little more.
  photo: { borderRadius: SIDE * 0.32, height: SIDE * 0.64, top: SIDE * 0.08, width: SIDE * 0.64 },
  frame: { height: '100%', left: 0, position: 'absolute', top: 0, width: '100%' },
  ribbon: {
    alignItems: 'center',
    height: SIDE * 0.18,
    justifyContent: 'center',
    position: 'absolute',
    top: SIDE * 0.66,
    width: '100%',
  },
  name: {
    color: colors.primaryWhite,
    fontFamily: fonts.semibold,
    fontSize: size.title,
    // Between the ends of the ribbon.
    paddingHorizontal: SIDE * 0.16,
    paddingBottom: SIDE * 0.02,
  },
  class: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 12,
    bottom: SIDE * 0.035,
    color: colors.OldPink,
    fontFamily: fonts.medium,
    fontSize: size.description,
    paddingHorizontal: 14,
    paddingVertical: 2,
    position: 'absolute',
  },
  message: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title, textAlign: 'center' },
});
