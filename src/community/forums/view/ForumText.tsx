import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Forum } from '@/core/records/forums';
import { colors, fonts, size } from '@/core/theme';
import { HtmlBody } from '@/ui/html/HtmlBody';
import { ForumChips } from '../../cards/ForumChips';
import { AuthorLine } from '../../posts/card/AuthorLine';
import { ArticleButton } from './ArticleButton';
import { SummaryButton } from './summary/SummaryButton';

type ForumTextProps = {
  forum: Partial<Forum>;
  /** Stands beside who began it. */
  menu: ReactNode;
  /** The account that signed in. */
  readerId: string | undefined;
  guest: boolean;
};

/** What a forum is about, and who began it. */
export const ForumText = ({ forum, menu, readerId, guest }: ForumTextProps) => (
  <>
    <Text accessibilityRole="header" style={styles.title}>
      {forum.title}
    </Text>
    <View style={styles.author}>
      <AuthorLine name={forum.userName} photo={forum.attachmentUrl} createTime={forum.createTime} nameLines={2} />
      {menu}
    </View>
    <ForumChips forum={forum} />
    {!guest && (
      <View style={styles.buttons}>
        {forum.redirectionUrl && <ArticleButton link={forum.redirectionUrl} />}
        {forum.id && <SummaryButton forumId={forum.id} userId={readerId} />}
      </View>
    )}
    <HtmlBody html={forum.description} />
  </>
);

const styles = StyleSheet.create({
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
  author: {
    alignItems: 'center',
    borderColor: colors.lavenderGray,
    borderBottomWidth: 1,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 10,
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
