import { useNavigation } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { settings } from '@/core/settings';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { gradient } from '@/ui/gradient';
import { AppIcon } from '@/ui/icons/AppIcon';
import { ScrollRow } from '@/ui/ScrollRow';
import { Touchable } from '@/ui/Touchable';

const logoOf = (publisher: string) => `${settings.IMAGE_BASE_URL}publishers/${publisher}.webp`;

const publishers = [
  { title: 'Abp News', image: logoOf('morning-lantern') },
  { title: 'Al Jazeera', image: logoOf('the-harbour-post') },
  { title: 'Cbs News', image: logoOf('young-observer') },
];

/** A sample of an audio home: only "Liked News" leads anywhere. */
export function NewsAudioHome() {
  const navigation = useNavigation();

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.row}>
        <Image source={require('../../../assets/images/robo.png')} style={styles.avatar} />
        <Text accessibilityRole="header" style={styles.greeting}>
          Hello, Robo
        </Text>
      </View>
      <View style={styles.row}>
        <Text style={[styles.chip, styles.chosenChip]}>News</Text>
        <Text style={styles.chip}>Podcast & Shows</Text>
      </View>
      <View style={styles.row}>
        <Touchable onPress={() => navigation.navigate('newsAudioList')} style={styles.tile}>
          <View style={[styles.square, styles.liked]}>
            <AppIcon name="Like_Fill" size={22} color={colors.primaryWhite} />
          </View>
          <Text style={styles.tileTitle}>Liked News</Text>
        </Touchable>
        <View style={styles.tile}>
          <Picture source={logoOf('morning-lantern')} contentFit="contain" style={styles.square} />
          <Text style={styles.tileTitle}>Abp News</Text>
        </View>
      </View>
      {['Your Top News', 'Your Recommended News'].map((section) => (
        <View key={section} style={styles.section}>
          <Text accessibilityRole="header" style={styles.heading}>
            {section}
          </Text>
          <ScrollRow style={styles.strip} contentContainerStyle={styles.cards}>
            {publishers.map((publisher) => (
              <NewsCards key={publisher.title} {...publisher} />
            ))}
          </ScrollRow>
        </View>
      ))}
    </ScrollView>
  );
}

function NewsCards({ image, title }: { image: string; title: string }) {
  return (
    <View style={styles.card}>
      <View style={styles.frame}>
        <Picture source={image} contentFit="contain" style={styles.logo} />
      </View>
      <Text style={styles.cardTitle}>{title}</Text>
    </View>
  );
}

const MARGIN = moderateScale(16);

const styles = StyleSheet.create({
  screen: {
    backgroundColor: colors.primaryWhite,
    ...gradient(`linear-gradient(to bottom, ${colors.lightBlue}, ${colors.primaryWhite})`),
  },
  content: { gap: 20, padding: MARGIN },
  row: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  avatar: { borderRadius: 20, height: 40, width: 40 },
  greeting: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
  chip: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 16,
    color: colors.primaryBlack,
    fontFamily: fonts.medium,
    fontSize: size.mediumText,
    overflow: 'hidden',
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  chosenChip: { backgroundColor: colors.OldPink, color: colors.primaryWhite },
  tile: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderRadius: 8,
    flex: 1,
    flexDirection: 'row',
    gap: 8,
    overflow: 'hidden',
  },
  square: { height: 56, width: 56 },
  liked: { alignItems: 'center', backgroundColor: colors.OldPink, justifyContent: 'center' },
  tileTitle: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.medium, fontSize: size.mediumText },
  section: { gap: 10 },
  heading: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
  strip: { marginHorizontal: -MARGIN },
  cards: { gap: 12, paddingHorizontal: MARGIN },
  card: { gap: 6, width: 120 },
  frame: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderColor: colors.borderColor,
    borderWidth: 1,
    height: 120,
    justifyContent: 'center',
  },
  logo: { height: 100, width: 100 },
  cardTitle: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.mediumText },
});
