/*
 * Shows visitors a row of sample cards under a dark layer that carries a text, an offer and a
 * button leading to the sign-up screen. The cards are scenery: they share one picture, have bars
 * in place of words and do not react to presses. The caller supplies only the two texts.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { settings } from '@/core/settings';
import { colors, fonts, moderateScale, size, verticalScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { SkeletonShape } from '@/ui/SkeletonShape';
import { Touchable } from '@/ui/Touchable';
import { cardFrame, PICTURE_HEIGHT } from '../articles/ArticleFace';
import { CARD_GAP } from './CardRow';

type GuestInvitationProps = { text: string; offer: string };

/**
 * Joined without a separator, so the base URL has to end with a slash.
 */
const samplePicture = `${settings.IMAGE_BASE_URL}news/business-1.webp`;

/** Shows visitors what they would find here, and how to get it. */
export function GuestInvitation({ text, offer }: GuestInvitationProps) {
  const navigation = useNavigation();

  // The order matters: the layer is absolutely positioned and comes after the samples, so it is
  // painted over them. The place names serve just as keys for three equal cards.
  return (
    <View style={styles.block}>
      {/* Bars for their texts, which would show through those in front. */}
      <View style={styles.samples}>
        {['left', 'middle', 'right'].map((place) => (
          <View key={place} style={styles.sample}>
            <Picture source={samplePicture} style={styles.picture} />
            <View style={styles.lines}>
              <SkeletonShape width="90%" height={16} />
              <SkeletonShape width="100%" height={10} />
              <SkeletonShape width="100%" height={10} />
              <SkeletonShape width="60%" height={10} />
            </View>
          </View>
        ))}
      </View>
      <View style={styles.layer}>
        <Text style={styles.text}>{text}</Text>
        <Text style={styles.offer}>{offer}</Text>
        <Touchable onPress={() => navigation.navigate('Signup', { cards: true })} style={styles.button}>
          <Text style={styles.label}>Register Now</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The block has a fixed height and clips what sticks out. As the samples are centred, a row wider
 * than the block loses the same amount at both ends, and the middle card stays in the middle. The
 * layer's suffix E3 is an alpha of 227 out of 255, about 89 percent, so the cards show through
 * only faintly. The button's radius is half its least height of 44, which makes its ends round.
 */
const styles = StyleSheet.create({
  block: {
    backgroundColor: colors.lowGrey,
    height: verticalScale(300),
    justifyContent: 'center',
    marginTop: 12,
    overflow: 'hidden',
  },
  samples: { flexDirection: 'row', gap: CARD_GAP, justifyContent: 'center' },
  sample: { ...cardFrame, backgroundColor: colors.lavenderGray, overflow: 'hidden' },
  picture: { height: PICTURE_HEIGHT, width: '100%' },
  lines: { gap: 10, padding: 14 },
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: `${colors.dimGray}E3`,
    gap: 14,
    justifyContent: 'center',
    padding: moderateScale(24),
  },
  text: { color: colors.primaryWhite, fontFamily: fonts.semibold, fontSize: size.header, textAlign: 'center' },
  offer: { color: colors.primaryWhite, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'center' },
  button: {
    borderColor: colors.primaryWhite,
    borderRadius: 22,
    borderWidth: 1,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 24,
  },
  label: { color: colors.primaryWhite, fontFamily: fonts.semibold, fontSize: size.buttonText },
});
