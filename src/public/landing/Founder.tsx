import { StyleSheet, Text, View } from 'react-native';
import { settings } from '@/core/settings';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { linkTo } from '@/ui/linkTo';
import { founder, hosted } from './content';
import { HostedImage } from './HostedImage';
import { GUTTER } from './sizes';

export function Founder() {
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        The Idea that Became <Text style={styles.product}>Zentrovia</Text>
      </Text>
      <Text style={styles.quote}>Education is the Vaccine to Fill all Gaps</Text>
      <HostedImage uri={hosted('ceo.png')} style={styles.portrait} />
      <Text style={styles.name}>
        {founder.firstName} <Text style={styles.surname}>{founder.surname}</Text>
      </Text>
      <Text style={styles.role}>Founder, Zentrovia</Text>
      <Text style={styles.introduction}>{founder.introduction}</Text>
      <Text {...linkTo(`${settings.WEB_BASE_URL}company/the-idea-that-became-zentrovia`)} style={styles.link}>
        {'Read the Full Story '}
      </Text>
    </View>
  );
}

const portraitSide = moderateScale(isTablet ? 70 : 100);

const styles = StyleSheet.create({
  section: {
    alignItems: 'center',
    backgroundColor: '#F3F9FD',
    paddingHorizontal: GUTTER,
    paddingVertical: moderateScale(32),
  },
  heading: {
    color: colors.darkBlue,
    fontFamily: fonts.bold,
    fontSize: moderateScale(isTablet ? 14 : 24),
    textAlign: 'center',
  },
  product: { color: colors.buttonColor },
  quote: {
    color: colors.darkBlue,
    fontFamily: fonts.medium,
    fontSize: moderateScale(isTablet ? 12 : 22),
    marginTop: moderateScale(8),
    textAlign: 'center',
  },
  portrait: {
    backgroundColor: '#BFE9F0',
    borderRadius: portraitSide / 2,
    height: portraitSide,
    marginTop: moderateScale(20),
    width: portraitSide,
  },
  name: {
    color: colors.darkBlue,
    fontFamily: fonts.semibold,
    fontSize: size.logoText,
    marginTop: moderateScale(10),
  },
  surname: { color: colors.Highlight },
  role: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  introduction: {
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.title,
    lineHeight: size.title * 1.6,
    marginVertical: moderateScale(16),
  },
  link: {
    color: colors.buttonColor,
    fontFamily: fonts.semibold,
    fontSize: size.title,
    paddingVertical: moderateScale(8),
    textDecorationLine: 'underline',
  },
});
