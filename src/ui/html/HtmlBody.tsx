import { StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { groupBlocks } from './groupBlocks';
import { HtmlBlocks } from './HtmlBlocks';
import { useBlocks } from './useBlocks';

/** A text written in the rich-text editor, set like an article: headings, lists, quotes, links to the web or by mail. */
export function HtmlBody({ html }: { html: string | null | undefined }) {
  const parts = groupBlocks(useBlocks(html ?? ''), (block) => Boolean(block.quoted));
  return (
    <View style={styles.body}>
      {parts.map(({ belong: quoted, blocks }, position) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: another text brings other parts
          key={position}
          {...(quoted && { role: 'group', 'aria-label': 'Quote' })}
          style={[styles.body, quoted && styles.quote]}
        >
          <HtmlBlocks blocks={blocks} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: moderateScale(10) },
  quote: { borderLeftColor: colors.Highlight, borderLeftWidth: 3, paddingLeft: moderateScale(12) },
});
