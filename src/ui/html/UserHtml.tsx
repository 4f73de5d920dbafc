import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { stripTags } from '@/core/text/wording';
import { colors, fonts } from '@/core/theme';
import { linkTo } from '../linkTo';
import type { Run } from './readRuns';
import { useRuns } from './useRuns';

type UserHtmlProps = {
  html: string | null | undefined;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
};

/** What users wrote: text with its paragraphs, lists, a few looks, and links to the web or by mail. */
export function UserHtml({ html, ...text }: UserHtmlProps) {
  const runs = useRuns(html ?? '');
  return (
    <Text {...text}>
      {runs
        ? runs.map((run, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: another text brings other pieces
            <Text key={position} {...(run.href && linkTo(run.href))} style={styleOf(run)}>
              {run.text}
            </Text>
          ))
        : stripTags(html ?? '')}
    </Text>
  );
}

const styleOf = ({ bold, italic, underlined, struck, href }: Run) => [
  italic && styles.italic,
  bold && styles.bold,
  underlined && styles.underlined,
  struck && styles.struck,
  href && styles.link,
];

const styles = StyleSheet.create({
  italic: { fontFamily: fonts.italic },
  bold: { fontFamily: fonts.bold },
  underlined: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
  link: { color: colors.OldPink, textDecorationLine: 'underline' },
});
