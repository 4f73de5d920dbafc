import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { newsReader, readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { FilterTab } from '../filter/FilterTab';
import { publicationData } from '../loaders';
import { LogoDisclaimer } from './LogoDisclaimer';
import { PublisherGrid } from './PublisherGrid';

/** Every publisher whose news the app shows. */
export function PublisherList() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const session = useSession();
  const { data, loading, error } = useAppSelector((state) => state.publication);

  const load = useCallback(() => {
    if (session) dispatch(publicationData(readerId(newsReader(session)) ?? null));
  }, [session, dispatch]);
  useFocusEffect(load);

  return (
    <ScreenWithPadding>
      <ProfileHeader title={t('allPublishers')} goBack={navigation.goBack} />
      <FilterTab />
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <View style={styles.disclaimer}>
          <LogoDisclaimer />
        </View>
        <PublisherGrid publishers={data} columns={isTablet ? 3 : 2} />
        {loading && data.length === 0 && <ActivityIndicator size="large" color={colors.secondaryBlue} />}
        {error && data.length === 0 && <Notice text="The publishers could not be loaded." onRetry={load} />}
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite },
  content: { gap: 16, paddingVertical: 16 },
  disclaimer: { marginHorizontal: moderateScale(24) },
});
