/*
 * Builds the head of a feed: a line saying what is being viewed, the composer for those allowed to
 * post, and the filter passed in as children. The permission is looked up for the signed-in
 * account, and the composer stays hidden until it has arrived and names a role that may post.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Session } from '@/core/session';
import { permissionContact } from '@/core/session/communityIds';
import { usePostPermission } from '@/core/session/usePostPermission';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { PostPopup } from '../posts/composer/PostPopup';
import { viewing } from './viewing';

type FeedHeaderProps = {
  session: Session | undefined;
  murmo: boolean;
  topic: string;
  /** The title of the community; empty for all. */
  community: string | undefined;
  onPosted: () => void;
  /** The filter's menu. */
  children: ReactNode;
};

/** Above the posts: what they are about, the composer for who may post, and the filter. */
export function FeedHeader({ session, murmo, topic, community, onPosted, children }: FeedHeaderProps) {
  // Undefined for somebody not signed in, who therefore gets no contact to look a permission up
  // by.
  const contact = session?.signedIn ? permissionContact(session) : undefined;
  const { data: permission } = usePostPermission(contact);
  const mayPost = permission?.admin || permission?.candidate || permission?.faculty;
  // For the topic `all` in "science club" this is "All in science club". For `all` without a
  // community it is undefined, and the line is left out.
  const shown = viewing(topic, community);
  const line = shown !== undefined && (
    <Text style={styles.viewing}>
      You are viewing <Text style={styles.shown}>{shown}</Text>
    </Text>
  );

  // The line is drawn in one of two places: above the composer within a community, below it
  // otherwise. `Boolean` is needed because an empty title would make the first expression yield a
  // bare string inside the `View`.
  return (
    <View style={styles.header}>
      {Boolean(community) && line}
      {permission && mayPost && <PostPopup murmo={murmo} permission={permission} onPosted={onPosted} />}
      {!community && line}
      <View style={styles.row}>
        <View style={styles.rule} />
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The side panel's tab stands at the left edge.
  header: { paddingLeft: moderateScale(14), paddingTop: moderateScale(8) },
  viewing: {
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.title,
    paddingVertical: 6,
  },
  shown: { color: colors.OldPink, fontFamily: fonts.semibold, textTransform: 'capitalize' },
  row: { alignItems: 'center', flexDirection: 'row' },
  rule: { backgroundColor: colors.OldPink, flex: 1, height: 1 },
});
