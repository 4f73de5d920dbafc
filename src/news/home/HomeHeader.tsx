import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale, normalize, verticalScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Logo } from '@/ui/Logo';
import { Touchable } from '@/ui/Touchable';

/** The logo, and what looks like a search field and opens the search. */
export function HomeHeader() {
  const { t } = useTranslation();
  const navigation = useNavigation();

  return (
    <View style={styles.header}>
      <Logo small style={styles.logo} />
      <Touchable accessibilityLabel={t('search')} onPress={() => navigation.navigate('Search')} style={styles.search}>
        <AppIcon name="Search" size={normalize(isLargeScreen ? 10 : 20)} color={colors.primaryGrey} />
        <Text numberOfLines={1} style={styles.text}>
          {t('search')}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(15),
    paddingVertical: verticalScale(8),
  },
  logo: { height: normalize(isLargeScreen ? 24 : 40), width: normalize(isLargeScreen ? 24 : 40) },
  search: {
    alignItems: 'center',
    backgroundColor: colors.lavenderGray,
    borderRadius: verticalScale(23),
    flex: 1,
    flexDirection: 'row',
    gap: 10,
    minHeight: 44,
    paddingHorizontal: 16,
  },
  text: {
    color: colors.dimGray,
    flexShrink: 1,
    fontFamily: fonts.regular,
    fontSize: normalize(isLargeScreen ? 9 : 15),
  },
});
