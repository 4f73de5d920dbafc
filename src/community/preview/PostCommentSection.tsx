/*
 * Lists comments with their replies above a field for writing one. Each comment becomes a
 * CommentRow, which draws its replies as further rows inside itself, to any depth.
 */
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import type { SampleComment } from './samples';

/**
 * Returns a fragment, so the list and the field are laid out directly by the parent. The field
 * passes its text to no state or handler.
 */
export const PostCommentSection = ({ comments }: { comments: SampleComment[] }) => (
  <>
    <ScrollView contentContainerStyle={styles.list}>
      {comments.map((comment) => (
        <CommentRow key={comment.text} comment={comment} />
      ))}
    </ScrollView>
    <TextInput
      accessibilityLabel="Comment"
      placeholder="Leave your thoughts here..."
      placeholderTextColor={colors.dimGray}
      style={styles.input}
    />
  </>
);

/**
 * Calls itself for the replies and ends at a comment whose replies are empty. A nested row sits in
 * the text column, so each level moves right by the photo and the gap, 50 + 10 before scaling. The
 * likes are compared with 0 because a bare 0 would be printed: 5 gives "Like 5 Reply", while 0
 * shows no number. Texts are the keys, so siblings need different ones.
 */
const CommentRow = ({ comment: { name, role, text, likes, time, replies } }: { comment: SampleComment }) => (
  <View style={styles.row}>
    <Picture source={defaultUserProfilePicture} style={styles.photo} />
    <View style={styles.texts}>
      <Text style={styles.name}>
        {name} <Text style={styles.role}>{role}</Text>
      </Text>
      <Text style={styles.text}>{text}</Text>
      <Text style={styles.actions}>Like {likes > 0 && likes} Reply</Text>
      {replies.map((reply) => (
        <CommentRow key={reply.text} comment={reply} />
      ))}
    </View>
    <Text style={styles.role}>{time}</Text>
  </View>
);

const PHOTO = moderateScale(50);

const styles = StyleSheet.create({
  list: { padding: 12 },
  row: { flexDirection: 'row', gap: 10, paddingVertical: 8 },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  role: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.smallText },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
  actions: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.description },
  input: {
    borderTopColor: colors.borderColor,
    borderTopWidth: 1,
    color: colors.primaryBlack,
    fontFamily: fonts.regular,
    fontSize: size.title,
    minHeight: 50,
    paddingHorizontal: 16,
  },
});
