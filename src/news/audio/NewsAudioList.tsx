import { ScrollView, StyleSheet, Text } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import type { QuizCard } from '@/core/store/records';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { Notice } from '@/ui/Notice';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { MinimumReadPrompt } from './MinimumReadPrompt';
import { PlaybackControls } from './PlaybackControls';
import { PlaybackProgress } from './PlaybackProgress';
import { PlayerHeader } from './PlayerHeader';
import { useAudioTracks } from './useAudioTracks';
import { useLeavePlayer } from './useLeavePlayer';
import { useMinimumRead } from './useMinimumRead';

const noArticles: readonly QuizCard[] = [];

/** Reads a list of articles aloud. */
export function NewsAudioList() {
  const params = useParams('newsAudioList');
  const { data = noArticles, quizData, min = '', quizEligibility = false } = params;
  const { track, place, count, isFirst, isLast, readCount } = useAudioTracks(data, quizData);
  const prompt = useMinimumRead(readCount, { min, quizEligibility });
  const { leaving, leave } = useLeavePlayer(params);

  return (
    <ScreenWithPadding>
      <PlayerHeader place={place} count={count} onBack={leave} />
      {track ? (
        <>
          <ScrollView key={track.id} style={styles.article} contentContainerStyle={styles.content}>
            <Picture source={track.artwork} transition={150} style={styles.picture} />
            <Text accessibilityRole="header" numberOfLines={3} style={styles.title}>
              {track.title}
            </Text>
            <Text numberOfLines={9} style={styles.summary}>
              {track.summary}
            </Text>
            <Text style={styles.genre}>{track.genre}</Text>
          </ScrollView>
          <PlaybackProgress expectedDuration={track.duration} />
          <PlaybackControls isFirst={isFirst} isLast={isLast} />
        </>
      ) : (
        <Notice text="There is nothing to listen to here." />
      )}
      <MinimumReadPrompt {...prompt} />
      <OverlayLoader visible={leaving} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  article: { flex: 1 },
  content: { gap: moderateScale(10), padding: moderateScale(16) },
  picture: {
    backgroundColor: colors.lowGrey,
    borderRadius: 16,
    height: moderateScale(isTablet ? 100 : 250),
    width: '100%',
  },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
  summary: {
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.title,
    lineHeight: size.title * 1.5,
  },
  genre: { color: colors.secondaryBlue, fontFamily: fonts.medium, fontSize: size.mediumText },
});
