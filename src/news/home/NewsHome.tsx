import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNotificationController } from '@/core/push/useNotificationController';
import { readerId } from '@/core/session';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { logEvent } from '@/device/analytics';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { PromotionScreen } from '@/ui/promotion/PromotionScreen';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SkeletonShape } from '@/ui/SkeletonShape';
import { useIsCovered } from '@/ui/useIsNewest';
import { CategoryTile, tileSize } from '../categories/CategoryTile';
import { FilterTab } from '../filter/FilterTab';
import { LogoDisclaimer } from '../publishers/LogoDisclaimer';
import { NewsPublication, publicationSize } from '../publishers/NewsPublication';
import { Amico } from './Amico';
import { ArticleRow } from './ArticleRow';
import { GuestInvitation } from './GuestInvitation';
import { HomeHeader } from './HomeHeader';
import { LoadedRow } from './LoadedRow';
import { PlayQuizAsModal } from './PlayQuizAsModal';
import { QuickLinks } from './QuickLinks';
import { QuizButton } from './QuizButton';
import { Section, SectionSkeleton, SIDE_SPACE } from './Section';
import { useDailyQuiz } from './useDailyQuiz';
import { useDeckPrompt } from './useDeckPrompt';
import { useNewsHome } from './useNewsHome';

/** Publishers and categories in a row. */
const ROW_LENGTH = 5;

/** The News tab's first screen. */
export function NewsHome() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { session, reader, signedIn, latest, recommended, recent, publishers, categories, reload } = useNewsHome();
  const quiz = useDailyQuiz({ user: session?.user ?? null, reader, signedIn });
  const { deckEligible, callDeckEligibilty } = useDeckPrompt(signedIn ? session?.user : null, reader);
  // Its few seconds would else pass unseen, under a promotion.
  const covered = useIsCovered();
  const invited = deckEligible && !covered && latest.data.length > 0;
  useNotificationController();

  // Until then the section below it waits, and takes its place where there are none: nothing moves under the reader.
  const recentUnknown = (signedIn || !session) && recent.data.length === 0 && recent.loading;
  const takesQuiz = session?.user?.type === 'CANDIDATE' || session?.user?.type === 'INDIVIDUAL';
  const userId = readerId(reader);

  const seeLatest = () => {
    logEvent('article', { id: Math.random(), event_name: 'article' });
    navigation.navigate('LatestListScreen');
  };

  return (
    <ScreenWithPadding>
      <View style={styles.screen}>
        <HomeHeader />
        <FilterTab top={moderateScale(isTablet ? 150 : 200)} />
        <ScrollView contentContainerStyle={styles.content}>
          <QuickLinks signedIn={signedIn} />
          <Section title={t('lastestToday')} onSeeAll={seeLatest}>
            <ArticleRow list={latest} signedIn={signedIn} onRetry={reload} />
          </Section>
          <Section title={t('yourPublicationMix')} onSeeAll={() => navigation.navigate('PublisherListScreen')}>
            <View style={styles.disclaimer}>
              <LogoDisclaimer />
            </View>
            <LoadedRow
              loading={publishers.loading}
              placeholder={<SkeletonShape {...publicationSize} radius={10} />}
              failure={publishers.error !== null && 'The publishers could not be loaded.'}
              onRetry={reload}
            >
              {publishers.data.slice(0, ROW_LENGTH).map((publication) => (
                <NewsPublication key={publication.title} item={publication} />
              ))}
            </LoadedRow>
          </Section>
          <Section title="Your Categories" onSeeAll={() => navigation.navigate('CategoryList')}>
            <LoadedRow
              loading={categories.loading}
              placeholder={<SkeletonShape {...tileSize} radius={10} />}
              failure={categories.failed && 'The categories could not be loaded.'}
              onRetry={reload}
            >
              {(categories.data ?? []).slice(0, ROW_LENGTH).map(({ title }) => (
                <CategoryTile key={title} title={title} userId={userId} />
              ))}
            </LoadedRow>
          </Section>
          {recentUnknown && (
            <SectionSkeleton>
              <ArticleRow list={recent} signedIn={signedIn} onRetry={reload} />
            </SectionSkeleton>
          )}
          {recent.data.length > 0 && (
            <Section
              title={t('yourRecentReads')}
              onSeeAll={signedIn && recent.data.length > 4 ? () => navigation.navigate('RecentListScreen') : undefined}
            >
              {signedIn || !session ? (
                <ArticleRow list={recent} signedIn={signedIn} onRetry={reload} />
              ) : (
                <GuestInvitation
                  text="Your Recent Reads shares your last read Articles for your ease-of-use"
                  offer="Register with us to have your customized Recent Reads"
                />
              )}
            </Section>
          )}
          {!recentUnknown && (
            <Section
              title="For You"
              onSeeAll={signedIn ? () => navigation.navigate('RecomendedListScreen') : undefined}
            >
              {signedIn ? (
                <ArticleRow list={recommended} signedIn onRetry={reload} />
              ) : (
                <GuestInvitation
                  text="Your Recommended Reads shows Articles recommended for you"
                  offer="Register with us to have your customized Recommended Reads"
                />
              )}
            </Section>
          )}
        </ScrollView>
        {takesQuiz && <QuizButton onQuizPress={quiz.start} />}
        {invited && <Amico callDeckEligibilty={callDeckEligibilty} />}
      </View>
      <PlayQuizAsModal {...quiz.chooser} />
      <OverlayLoader visible={quiz.busy} />
      <PromotionScreen screenName="CURRENT_AFFAIRS" userId={userId} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.primaryWhite, flex: 1 },
  // The last cards stay clear of the quiz button.
  content: { paddingBottom: moderateScale(100) },
  disclaimer: { marginHorizontal: SIDE_SPACE, marginTop: 8 },
});
