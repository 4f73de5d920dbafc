import { ScrollView, StyleSheet, Text } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { useOverflow } from '@/ui/useOverflow';
import type { AudioTrack } from './audioTracks';

/** What is being read aloud. It scrolls where there is no room for it, also by keyboard. */
export function SpokenArticle({ track }: { track: AudioTrack }) {
  const { props } = useOverflow();

  return (
    <ScrollView
      role="region"
      aria-label="Article"
      {...props}
      style={styles.article}
      contentContainerStyle={styles.content}
    >
      <Picture source={track.artwork} transition={150} style={styles.picture} />
      <Text accessibilityRole="header" numberOfLines={3} style={styles.title}>
        {track.title}
      </Text>
      <Text numberOfLines={9} style={styles.summary}>
        {track.summary}
      </Text>
      <Text style={styles.genre}>{track.genre}</Text>
    </ScrollView>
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
