/*
 * Loads the articles of the issue named in the route and lists them as cards, below a row with the
 * extras menu and a button to listen. The slug decides whether there is anything to load, and the
 * session is handed on to each card, so the list waits for both.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { useParams } from '@/core/navigation/useParams';
import { articleId } from '@/core/records/articles';
import { useSession } from '@/core/session/useSession';
import { moderateScale } from '@/core/theme';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { RoundAction } from '@/ui/RoundAction';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { getDailyNews } from '../api';
import { ExtrasMenu } from './ExtrasMenu';
import { NewsCardsHorizontalView } from './NewsCardsHorizontalView';

/** The articles of an issue, to read or to hear. */
export function NewsLetterDetails() {
  const navigation = useNavigation();
  const issue = useParams('NewsLetterDetails');
  const session = useSession();
  // Without a slug no request is made; the screen then says that there are no records.
  const {
    data: articles,
    failed,
    reload,
  } = useLoad(['newsletter articles', issue.slug], () => getDailyNews(issue.slug), { enabled: Boolean(issue.slug) });

  // Can be pressed before the articles are there; the audio screen then gets an empty list and no
  // `quizData`.
  const listen = () =>
    navigation.navigate('newsAudioList', {
      data: articles ?? [],
      quizData: articles?.[0],
      min: '',
      quizEligibility: false,
      backNew: true,
    });

  // Waiting needs a slug and neither articles nor a failure, so it never stands beside a notice. A
  // failure while articles are still at hand shows the retry notice above the list. An article
  // without an id is keyed by its position.
  return (
    <ScreenWithPadding>
      <ProfileHeader title={`Newsletter of ${issue.date ?? ''}`} goBack={navigation.goBack} />
      <View style={styles.actions}>
        <ExtrasMenu issue={issue} />
        <View style={styles.play}>
          <RoundAction glyph="Play" label="Listen to the news" diameter={40} onPress={listen} />
        </View>
      </View>
      {failed && <Notice text="The articles could not be loaded." onRetry={reload} />}
      {issue.slug && !articles && !failed && <Waiting />}
      {(!issue.slug || articles?.length === 0) && <Notice text="There are no records to display" />}
      {session && articles && articles.length > 0 && (
        <LongList
          data={articles}
          keyExtractor={(article, index) => articleId(article) ?? String(index)}
          renderItem={({ item }) => <NewsCardsHorizontalView item={item} newsData={articles} session={session} />}
        />
      )}
    </ScreenWithPadding>
  );
}

/**
 * The automatic margin keeps the play button at the right even when `ExtrasMenu` renders nothing.
 */
const styles = StyleSheet.create({
  actions: { alignItems: 'center', flexDirection: 'row', padding: moderateScale(12) },
  play: { marginLeft: 'auto' },
});
