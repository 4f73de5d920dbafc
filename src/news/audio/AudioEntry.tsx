import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import type { NewsArticle } from '@/core/records/articles';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { useLasting } from '@/ui/useLasting';

type AudioEntryProps = {
  /** What can be listened to, as `useLoad` gives it. */
  audio: {
    data: readonly NewsArticle[] | null | undefined;
    loading: boolean;
    failed: boolean;
    reload: () => void;
  };
};

/** Opens the audio player with a page's articles, or says why it cannot. */
export function AudioEntry({ audio: { data, loading, failed, reload } }: AudioEntryProps) {
  const navigation = useNavigation();
  const waiting = useLasting(loading);
  const articles = data ?? [];
  const isEmpty = articles.length === 0;
  const isIdle = isEmpty && !failed;

  const listen = () =>
    navigation.navigate('newsAudioList', {
      data: articles,
      quizData: articles[0],
      min: '',
      quizEligibility: false,
      backNew: true,
    });

  const reasonWhyEmpty = () => {
    if (failed) return 'Could not be loaded';
    if (loading) return waiting && 'Loading ...';
    return 'Nothing to listen to yet';
  };
  const reason = isEmpty && reasonWhyEmpty();

  return (
    <View style={styles.row}>
      <Touchable
        accessibilityLabel={failed ? 'Load the selected top 10 news again' : 'Listen to the selected top 10 news'}
        disabled={isIdle}
        hitSlop={8}
        onPress={failed ? reload : listen}
        style={[styles.button, isIdle && styles.faint]}
      >
        <AppIcon name={failed ? 'Reset' : 'Play'} size={ICON} color={colors.OldPink} />
      </Touchable>
      <View>
        <Text style={styles.label}>Selected Top 10 News</Text>
        {reason && (
          <Text role="status" style={styles.reason}>
            {reason}
          </Text>
        )}
      </View>
    </View>
  );
}

const ICON = moderateScale(isLargeScreen ? 11 : 15);
const DIAMETER = moderateScale(30);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  button: {
    alignItems: 'center',
    backgroundColor: colors.lightGray,
    borderRadius: DIAMETER / 2,
    height: DIAMETER,
    justifyContent: 'center',
    margin: moderateScale(5),
    width: DIAMETER,
  },
  faint: { opacity: 0.5 },
  label: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.mediumText },
  reason: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.smallText },
});
