import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { colors } from '@/core/theme';
import { HtmlRuns } from './HtmlRuns';
import { joinBlocks } from './joinBlocks';
import { useBlocks } from './useBlocks';

type UserHtmlProps = {
  html: string | null | undefined;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
};

/** What users wrote, as one text: its paragraphs, lists, a few looks, and links to the web or by mail. */
export function UserHtml({ html, ...text }: UserHtmlProps) {
  const blocks = useBlocks(html ?? '');
  return (
    <Text {...text}>
      <HtmlRuns runs={joinBlocks(blocks)} linkStyle={styles.link} />
    </Text>
  );
}

const styles = StyleSheet.create({
  link: { color: colors.OldPink, textDecorationLine: 'underline' },
});
