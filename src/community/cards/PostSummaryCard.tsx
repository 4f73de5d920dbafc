import { StyleSheet, Text, View } from 'react-native';
import type { Post } from '@/core/records/posts';
import { studentClassLevel } from '@/core/text/classes';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';
import { PostHeader } from '../posts/card/PostHeader';
import { PostBody } from '../posts/content/PostBody';
import { listCard } from './listCard';

type PostSummaryCardProps = {
  post: Post;
  onOpen: () => void;
  /** Of the button that opens it. */
  openLabel?: string;
  /** Says in which community the post stands, in place of its author's class. */
  inGroup?: boolean;
  /** Stands where a post is of a kind that the app does not know. */
  unknownText?: string;
};

/** A post in a list that only leads to it. */
export const PostSummaryCard = ({
  post,
  onOpen,
  openLabel = 'Read More',
  inGroup = false,
  unknownText,
}: PostSummaryCardProps) => (
  <View role="article" style={listCard}>
    <PostHeader post={post} inGroup={inGroup} onPress={onOpen} />
    <PostBody post={post} compact textLines={inGroup ? 6 : undefined} unknownText={unknownText} />
    <View style={styles.end}>
      {!inGroup && post.studentClass && (
        <View style={styles.level}>
          <Text style={styles.text}>Class</Text>
          <Text style={[styles.text, styles.number]}>{studentClassLevel(post.studentClass, true)}</Text>
        </View>
      )}
      <Touchable accessibilityLabel={`${openLabel}: ${post.username ?? ''}`} onPress={onOpen} style={styles.more}>
        <Text style={styles.moreText}>{openLabel}</Text>
      </Touchable>
    </View>
  </View>
);

const styles = StyleSheet.create({
  end: { alignItems: 'center', flexDirection: 'row' },
  level: {
    alignItems: 'center',
    borderColor: colors.silver,
    borderRadius: 6,
    borderStyle: 'dashed',
    borderWidth: 1,
    flexDirection: 'row',
    gap: 6,
    padding: 4,
  },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.smallText },
  number: { backgroundColor: colors.lavenderGray, borderRadius: 4, fontFamily: fonts.semibold, paddingHorizontal: 6 },
  more: {
    alignItems: 'center',
    borderColor: colors.buttonColor,
    borderRadius: 20,
    borderWidth: 1,
    height: moderateScale(isTablet ? 25 : 32),
    justifyContent: 'center',
    marginLeft: 'auto',
    width: moderateScale(isTablet ? 90 : 113),
  },
  moreText: { color: colors.buttonColor, fontFamily: fonts.medium, fontSize: size.description },
});
