import { StyleSheet, Text, View } from 'react-native';
import type { Post } from '@/core/records/posts';
import { formatStringRegex } from '@/core/text/wording';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { CardButton } from '@/ui/CardButton';
import { AppIcon } from '@/ui/icons/AppIcon';
import { type MenuAction, PopoverMenu } from '@/ui/popover/PopoverMenu';
import { Touchable } from '@/ui/Touchable';
import { AuthorLine } from './AuthorLine';

type PostHeaderProps = {
  post: Post;
  /** Inside the institute's own community: marks what everybody else can see too. */
  murmo?: boolean;
  /** Says in which community the post stands. */
  inGroup?: boolean;
  /** Without it there is no menu button. */
  menu?: MenuAction[];
  /** Opens the post; without it the line is no button. */
  onPress?: () => void;
};

/** Who wrote a post, where and when, and what may be done with it. */
export function PostHeader({ post, murmo, inGroup = true, menu, onPress }: PostHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.author}>
        <AuthorLine
          name={post.username}
          photo={post.profileImageurl}
          createTime={post.createTime}
          isPublic={murmo && post.globalvisibility}
        >
          {inGroup && post.communityCategory && (
            <Text style={styles.text}>
              posted in the group <Text style={styles.group}>{formatStringRegex(post.communityCategory)}</Text>
            </Text>
          )}
        </AuthorLine>
        {onPress && <CardButton label={`Open the post of ${post.username ?? 'somebody'}`} onPress={onPress} />}
      </View>
      {menu && (
        <PopoverMenu
          label="Post menu"
          actions={menu}
          trigger={({ ref, open, expanded }) => (
            <Touchable
              ref={ref}
              accessibilityLabel="Post menu"
              aria-expanded={expanded}
              disabled={menu.length === 0}
              onPress={open}
              style={styles.menu}
            >
              <AppIcon name="Ellipsis-Vertical" size={moderateScale(isTablet ? 12 : 18)} color={colors.OldPink} />
            </Touchable>
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', flexDirection: 'row' },
  author: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 10, minWidth: 0 },
  text: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.description },
  group: { fontFamily: fonts.semibold },
  menu: { alignItems: 'center', height: 44, justifyContent: 'center', width: 32 },
});
