/*
 * Draws the beginning of an article: its cover, its title and, unless it is compact, a shortened
 * piece of its HTML. The link to the whole text is built from the slug, so an article without one
 * shows its beginning and no link.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Post } from '@/core/records/posts';
import { truncateHtml } from '@/core/text/wording';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { UserHtml } from '@/ui/html/UserHtml';
import { linkTo } from '@/ui/linkTo';
import { postPage } from '../postPage';
import { ContentPicture } from './ContentPicture';
import { contentStyles } from './contentStyles';

type ArticleProps = {
  article: Post;
  /** Only its picture and title. */
  compact?: boolean;
};

/** An article is read on the web; here stands how it begins. */
export function Article({ article, compact = false }: ArticleProps) {
  // Only the first attachment serves as the cover. Without one the picture is left out altogether,
  // so the glyph that ContentPicture puts in place of a picture appears here only when loading
  // fails.
  const cover = article.attachmentIds[0]?.attachmentUrl;

  return (
    <View style={styles.box}>
      {cover && <ContentPicture address={cover} style={styles.cover} />}
      <View style={styles.texts}>
        <Text style={contentStyles.title}>{article.title}</Text>
        {!compact && (
          <>
            <UserHtml html={truncateHtml(article.description)} style={contentStyles.text} />
            {article.slug && (
              <Text
                {...linkTo(postPage(article.slug))}
                accessibilityLabel={`Read More: ${article.title ?? ''}`}
                style={styles.more}
              >
                Read More
              </Text>
            )}
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The hidden overflow cuts the cover, which is as wide as the box, to the round corners.
 */
const styles = StyleSheet.create({
  box: { backgroundColor: colors.lavenderGray, borderRadius: 10, overflow: 'hidden' },
  cover: { height: moderateScale(150), width: '100%' },
  texts: { gap: 6, padding: 12 },
  more: {
    alignSelf: 'flex-start',
    color: colors.OldPink,
    fontFamily: fonts.semibold,
    fontSize: size.description,
    paddingVertical: 6,
  },
});
