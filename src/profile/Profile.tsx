import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { InfoMenu } from '@/public/infoMenu/InfoMenu';
import { AppIcon } from '@/ui/icons/AppIcon';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Touchable } from '@/ui/Touchable';

/** The Account tab's first screen. The account itself, and signing out, are still to come. */
export function Profile() {
  const { t } = useTranslation();
  const navigation = useNavigation();

  return (
    <ScreenWithPadding>
      <ProfileHeader title={t('account')} hideBackButton />
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <Touchable
          accessibilityLabel={t('saveitem')}
          onPress={() => navigation.navigate('SavedItem')}
          style={styles.row}
        >
          <AppIcon name="Saved-Item_Stroke" size={20} color={colors.OldPink} />
          <Text style={styles.label}>{t('saveitem')}</Text>
        </Touchable>
        <InfoMenu />
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite },
  content: { paddingBottom: 30, paddingHorizontal: moderateScale(20) },
  row: {
    alignItems: 'center',
    borderBottomColor: colors.lavenderGray,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 12,
    minHeight: 52,
  },
  label: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
});
