import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { appWindow } from '@/device/window';
import { gradient } from '@/ui/gradient';
import { PromotionScreen } from '@/ui/promotion/PromotionScreen';
import { RoundedButton } from '@/ui/RoundedButton';
import { BenefitItem } from './BenefitItem';
import { benefitItems, hosted, statement } from './content';
import { Founder } from './Founder';
import { Hero } from './Hero';
import { HostedImage } from './HostedImage';
import { MantraBanner } from './MantraBanner';
import { SolutionsCarousel } from './SolutionsCarousel';
import { GUTTER } from './sizes';

export function LandingContainer() {
  const navigation = useNavigation();
  const requestCallback = () => navigation.navigate('RequestCallback');

  return (
    <ScrollView>
      <Hero onJoin={requestCallback} />
      <Text accessibilityRole="header" style={styles.shift}>
        Shift in Learning
      </Text>
      <View style={styles.infographics}>
        <HostedImage
          uri={hosted('reflect-act-infographics1-a.png')}
          label="Reflect: read, question, discuss"
          style={styles.infographic}
        />
        <HostedImage
          uri={hosted('reflect-act-infographics1-b.png')}
          label="Act: create, team up, care"
          style={styles.infographic}
        />
      </View>
      <Text style={styles.quote}>Discover the Future of Education</Text>
      <Text style={styles.statement}>{statement}</Text>
      <Founder />
      <MantraBanner />
      <SolutionsCarousel />
      <View style={styles.invitation}>
        <Text style={styles.gift}>Let's gift our children a Collaborative Learning Environment</Text>
        <RoundedButton label="Schedule a Demo" onPress={requestCallback} />
      </View>
      <View style={styles.benefitsPanel}>
        <Text accessibilityRole="header" style={styles.benefitsHeading}>
          Transformative Benefits of Zentrovia
        </Text>
      </View>
      <View style={styles.benefits}>
        {benefitItems.map(({ text, image }, position) => (
          <BenefitItem key={text} text={text} image={image} imageFirst={position % 2 === 0} />
        ))}
      </View>
      <PromotionScreen screenName="HOMEPAGE" once />
    </ScrollView>
  );
}

const infographicSide = appWindow.width / (isTablet ? 2.7 : 2);

const styles = StyleSheet.create({
  shift: {
    color: colors.darkBlue,
    fontFamily: fonts.bold,
    fontSize: moderateScale(isTablet ? 16 : 26),
    marginTop: moderateScale(28),
    textAlign: 'center',
  },
  infographics: { flexDirection: 'row', justifyContent: 'center' },
  infographic: { height: infographicSide, width: infographicSide },
  quote: {
    color: colors.buttonColor,
    fontFamily: fonts.semibold,
    fontSize: moderateScale(isTablet ? 12 : 22),
    marginHorizontal: GUTTER,
    marginTop: moderateScale(16),
    textAlign: 'center',
  },
  statement: {
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.title,
    lineHeight: size.title * 1.6,
    marginBottom: moderateScale(32),
    marginHorizontal: GUTTER,
    marginTop: moderateScale(8),
    textAlign: 'center',
  },
  invitation: {
    alignItems: 'center',
    gap: moderateScale(16),
    paddingBottom: moderateScale(40),
    paddingHorizontal: GUTTER,
  },
  gift: {
    color: colors.darkBlue,
    fontFamily: fonts.semibold,
    fontSize: size.logoText,
    textAlign: 'center',
  },
  benefitsPanel: {
    ...gradient(`linear-gradient(to bottom, ${colors.lightBlue}, ${colors.primaryWhite})`),
    paddingBottom: moderateScale(16),
    paddingHorizontal: GUTTER,
    paddingTop: moderateScale(32),
  },
  benefitsHeading: {
    color: colors.darkBlue,
    fontFamily: fonts.bold,
    fontSize: moderateScale(isTablet ? 16 : 22),
    textAlign: 'center',
  },
  benefits: { gap: moderateScale(14), paddingBottom: moderateScale(32), paddingHorizontal: GUTTER },
});
