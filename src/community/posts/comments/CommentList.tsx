import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Notice } from '@/ui/Notice';
import { CommentItem } from './CommentItem';
import type { Discussion } from './useDiscussion';

export function CommentList({ discussion }: { discussion: Discussion }) {
  const { comments, incomplete, reload } = discussion;
  const [repliedId, setRepliedId] = useState<string>();

  return (
    <>
      {incomplete && <Notice text="The comments could not be loaded." onRetry={reload} />}
      {!incomplete && comments.length === 0 && (
        <View style={styles.empty}>
          <AppIcon name="Comments" size={moderateScale(isTablet ? 35 : 50)} color={colors.dimGray} />
          <Text style={styles.text}>No comments yet.</Text>
        </View>
      )}
      {comments.map((comment) => (
        <CommentItem
          key={comment.id}
          discussion={discussion}
          comment={comment}
          replying={comment.id === repliedId}
          onReply={setRepliedId}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 10, paddingVertical: moderateScale(20) },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title },
});
