import { StyleSheet, Text, View } from 'react-native';
import type { Forum } from '@/core/records/forums';
import { abbreviatedFromNow } from '@/core/text/ages';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { CardButton } from '@/ui/CardButton';
import { AppIcon } from '@/ui/icons/AppIcon';
import { AuthorPhoto } from '../posts/card/AuthorPhoto';
import { CountRow } from '../posts/card/CountRow';
import { ForumChips } from './ForumChips';
import { listCard } from './listCard';

/** A forum in a list. */
export const ForumCard = ({ forum, onPress }: { forum: Forum; onPress: () => void }) => (
  <View role="article" style={listCard}>
    <Text numberOfLines={2} style={styles.title}>
      {forum.title || 'Untitled'}
    </Text>
    <ForumChips forum={forum} />
    <View style={[styles.author, Boolean(forum.likesCount || forum.commentCount) && styles.aboveCounts]}>
      <AuthorPhoto photo={forum.attachmentUrl} diameter={PHOTO} ring={PHOTO + 6} />
      <Text numberOfLines={1} style={styles.name}>
        {forum.userName || 'Anonymous'}
      </Text>
      {forum.createTime !== undefined && (
        <>
          <AppIcon name="Time" size={moderateScale(isTablet ? 6 : 12)} color={colors.primaryGrey} />
          <Text style={styles.age}>{abbreviatedFromNow(forum.createTime)}</Text>
        </>
      )}
    </View>
    <CountRow likesCount={forum.likesCount} commentCount={forum.commentCount} />
    <CardButton label={forum.title || 'Untitled'} onPress={onPress} />
  </View>
);

const PHOTO = moderateScale(isTablet ? 18 : 28);

const styles = StyleSheet.create({
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  author: {
    alignItems: 'center',
    borderColor: colors.lavenderGray,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: 6,
    paddingTop: 10,
  },
  aboveCounts: { borderBottomWidth: 1, paddingBottom: 10 },
  name: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.medium, fontSize: size.description },
  age: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.smallText },
});
