import { Image, StyleSheet, Text, View } from 'react-native';
import { settings } from '@/core/settings';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { FeedSkeleton } from '@/ui/FeedSkeleton';
import { Notice } from '@/ui/Notice';
import type { useContributions } from './useContributions';

const emptyPicture = { uri: `${settings.IMAGE_BASE_URL}zero_data_community.png` };

/** Says under the contributions whether others are on their way, or why there are none. */
export function ContributionEnd({ posts }: Pick<ReturnType<typeof useContributions>, 'posts'>) {
  const { data, outdated, failed, reload } = posts;
  if (failed) return <Notice text="The contributions could not be loaded." onRetry={reload} />;
  if (!data || outdated) return <FeedSkeleton />;
  if (data.length > 0) return null;

  return (
    <View style={styles.empty}>
      <Image source={emptyPicture} resizeMode="contain" style={styles.picture} />
      <Text style={styles.text}>No Post Uploaded!</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 8, padding: moderateScale(20) },
  picture: { height: 180, width: 240 },
  text: { color: colors.dimGray, fontFamily: fonts.semibold, fontSize: size.header, textAlign: 'center' },
});
