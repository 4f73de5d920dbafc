import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { settings } from '@/core/settings';
import { colors, fonts, moderateScale, size, verticalScale } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';
import { ArticleFace, cardFrame } from '../articles/ArticleFace';
import { CARD_GAP } from './CardRow';

type GuestInvitationProps = { text: string; offer: string };

const sampleArticle = {
  category: 'BUSINESS',
  header: 'A corner bakery learns to bake with the sun',
  summary:
    'The ovens of a small bakery now run on the panels of the school across the road. In return the pupils get warm rolls at eleven, and their maths class gets real numbers to work with.',
  imageUrl: `${settings.IMAGE_BASE_URL}news/business-1.webp`,
};

/** Shows visitors what they would find here, and how to get it. */
export function GuestInvitation({ text, offer }: GuestInvitationProps) {
  const navigation = useNavigation();

  return (
    <View style={styles.block}>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.samples}>
        {['left', 'middle', 'right'].map((place) => (
          <View key={place} style={styles.sample}>
            <ArticleFace item={sampleArticle} />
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

const styles = StyleSheet.create({
  block: { height: verticalScale(300), justifyContent: 'center', marginTop: 12, overflow: 'hidden' },
  samples: { flexDirection: 'row', gap: CARD_GAP, justifyContent: 'center' },
  sample: { ...cardFrame, overflow: 'hidden' },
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
