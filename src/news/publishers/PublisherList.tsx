/*
 * Puts the filter tab, the logo disclaimer and the grid of publishers on one screen.
 * `usePublishers` supplies the list with its loading and failure flags, and this component only
 * turns them into views. The grid is drawn in every state, so an empty list simply leaves it
 * without cards while a spinner or a notice stands below.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { FilterTab } from '../filter/FilterTab';
import { LogoDisclaimer } from './LogoDisclaimer';
import { PublisherGrid } from './PublisherGrid';
import { usePublishers } from './usePublishers';

/** Every publisher whose news the app shows. */
export function PublisherList() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { publishers, loading, failed, reload } = usePublishers();
  // Both the spinner and the notice depend on this: while publishers are held, a renewed load or
  // its failure leaves the grid alone and shows neither.
  const isEmpty = publishers.length === 0;

  return (
    <ScreenWithPadding>
      <ProfileHeader title={t('allPublishers')} goBack={navigation.goBack} />
      <FilterTab />
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <View style={styles.disclaimer}>
          <LogoDisclaimer />
        </View>
        <PublisherGrid publishers={publishers} columns={isTablet ? 3 : 2} />
        {loading && isEmpty && <Waiting />}
        {failed && isEmpty && <Notice text="The publishers could not be loaded." onRetry={reload} />}
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite },
  content: { gap: 16, paddingVertical: 16 },
  disclaimer: { marginHorizontal: moderateScale(24) },
});
