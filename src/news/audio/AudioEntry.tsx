import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { NewsArticle } from '@/core/store/records';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';

/** Opens the audio player with a page's articles. */
export function AudioEntry({ articles }: { articles: readonly NewsArticle[] }) {
  const navigation = useNavigation();
  const listen = () =>
    navigation.navigate('newsAudioList', {
      data: articles,
      quizData: articles[0],
      min: '',
      quizEligibility: false,
      backNew: true,
    });

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Listen to the selected top 10 news"
        // Without them the player would say that there is nothing to listen to.
        disabled={articles.length === 0}
        hitSlop={8}
        onPress={listen}
        style={({ pressed }) => [styles.button, (pressed || articles.length === 0) && styles.faint]}
      >
        <AppIcon name="Play" size={moderateScale(isLargeScreen ? 11 : 15)} color={colors.OldPink} />
      </Pressable>
      <Text style={styles.label}>Selected Top 10 News</Text>
    </View>
  );
}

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
});
