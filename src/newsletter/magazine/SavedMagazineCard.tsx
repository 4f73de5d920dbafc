import { StyleSheet, Text, View } from 'react-native';
import type { Post } from '@/core/records/posts';
import { capitalizeEachWord } from '@/core/text/capitalizeEachWord';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { cardLook } from '@/ui/cardLook';
import { FieldLine } from '@/ui/FieldLine';
import { AppIcon } from '@/ui/icons/AppIcon';
import { RoundAction } from '@/ui/RoundAction';

/** A post for the next magazine. */
export function SavedMagazineCard({ post, onView }: { post: Post; onView: (slug: string) => void }) {
  const { slug, postType, communityCategory, category, userType = '' } = post;
  const [file] = post.attachmentIds;
  const title = postType === 'ARTICLE' ? post.title : post.description;

  return (
    <View role="article" style={styles.card}>
      <FieldLine label="Post Image">
        {file?.attachmentType === 'IMAGE' ? (
          <Picture source={file.attachmentUrl} recyclingKey={post.id} style={styles.picture} />
        ) : (
          <View style={styles.placeholder}>
            <AppIcon name="Default-Logo-icon" size={PICTURE / 2} color={colors.silver} />
          </View>
        )}
      </FieldLine>
      <FieldLine label="Title:">
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </FieldLine>
      <FieldLine label="Category" value={communityCategory} />
      <FieldLine label="Topic" value={category} />
      <FieldLine label="Post Type" value={postType} />
      <FieldLine label="Post By" value={capitalizeEachWord(userType)} />
      <FieldLine label="View">
        <RoundAction glyph="View" label={`View ${title ?? ''}`} disabled={!slug} onPress={() => slug && onView(slug)} />
      </FieldLine>
    </View>
  );
}

const PICTURE = moderateScale(40);

const styles = StyleSheet.create({
  card: { ...cardLook, gap: moderateScale(10), padding: moderateScale(14) },
  picture: { borderRadius: 8, height: PICTURE, width: PICTURE },
  placeholder: {
    alignItems: 'center',
    borderColor: colors.silver,
    borderRadius: PICTURE / 2,
    borderStyle: 'dashed',
    borderWidth: 1,
    height: PICTURE,
    justifyContent: 'center',
    width: PICTURE,
  },
  title: {
    color: colors.primaryBlack,
    flex: 1,
    fontFamily: fonts.medium,
    fontSize: size.description,
    textAlign: 'right',
  },
});
