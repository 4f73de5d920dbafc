import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import type { Post } from '@/core/store/posts';
import { abbreviatedFromNow } from '@/core/text/ages';
import { formatStringRegex } from '@/core/text/wording';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { CardButton } from '@/ui/CardButton';
import { AppIcon } from '@/ui/icons/AppIcon';
import { type MenuAction, PopoverMenu } from '@/ui/popover/PopoverMenu';
import { Touchable } from '@/ui/Touchable';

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
        <Author post={post} murmo={murmo} inGroup={inGroup} />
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

const Author = ({ post, murmo, inGroup }: Pick<PostHeaderProps, 'post' | 'murmo' | 'inGroup'>) => (
  <>
    <View style={styles.ring}>
      <Picture source={post.profileImageurl || defaultUserProfilePicture} style={styles.photo} />
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {post.username}
      </Text>
      {inGroup && (
        <Text style={styles.text}>
          posted in the group <Text style={styles.group}>{formatStringRegex(post.communityCategory)}</Text>
        </Text>
      )}
      <View style={styles.time}>
        <AppIcon name="Time" size={moderateScale(isTablet ? 6 : 10)} color={colors.primaryGrey} />
        <Text style={styles.text}>{abbreviatedFromNow(post.createTime)}</Text>
        {murmo && post.globalvisibility && (
          <AppIcon name="Web_Stroke" size={moderateScale(isTablet ? 7 : 12)} color={colors.primaryGrey} />
        )}
      </View>
    </View>
  </>
);

const PHOTO = moderateScale(isTablet ? 30 : 50);
const RING = PHOTO + moderateScale(10);

const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', flexDirection: 'row' },
  author: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 10, minWidth: 0 },
  ring: {
    alignItems: 'center',
    borderColor: colors.Highlight,
    borderRadius: RING / 2,
    borderStyle: 'dashed',
    borderWidth: 1,
    height: RING,
    justifyContent: 'center',
    width: RING,
  },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  texts: { flex: 1, minWidth: 0 },
  name: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  text: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.description },
  group: { fontFamily: fonts.semibold },
  time: { alignItems: 'center', flexDirection: 'row', gap: 5 },
  menu: { alignItems: 'center', height: 44, justifyContent: 'center', width: 32 },
});
