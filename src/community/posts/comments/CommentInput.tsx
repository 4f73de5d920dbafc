import { StyleSheet, Text } from 'react-native';
import { colors, fonts, isTablet, size } from '@/core/theme';
import { MessageInput } from './MessageInput';
import type { Discussion } from './useDiscussion';

type CommentInputProps = {
  discussion: Discussion;
  inSheet: boolean;
};

/** Adds a comment, or says that there can be none. */
export function CommentInput({ discussion, inSheet }: CommentInputProps) {
  const { id, commentAllolwed } = discussion.entity;
  if (!commentAllolwed) {
    return <Text style={styles.off}>💬 Comments are turned off for this post by the institute.</Text>;
  }
  return (
    <MessageInput
      discussion={discussion}
      draft={`comment on ${id}`}
      placeholder="Add a comment..."
      about={({ instituteId }) => ({ activityId: id, instituteId })}
      verbatim={!inSheet}
      diameter={isTablet && !inSheet ? 20 : 35}
    />
  );
}

const styles = StyleSheet.create({
  off: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'center' },
});
