import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { fonts } from '@/core/theme';
import { linkTo } from '../linkTo';
import type { Run } from './createPage';
import { monospace } from './htmlText';

type HtmlRunsProps = { runs: Run[]; linkStyle: StyleProp<TextStyle> };

/** The pieces of a text, each in its look. */
export const HtmlRuns = ({ runs, linkStyle }: HtmlRunsProps) =>
  runs.map((run, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: another text brings other pieces
    <Text key={position} {...(run.href && linkTo(run.href))} style={[styleOf(run), run.href && linkStyle]}>
      {run.text}
    </Text>
  ));

const styleOf = ({ bold, italic, underlined, struck, code }: Run) => [
  italic && styles.italic,
  bold && styles.bold,
  underlined && styles.underlined,
  struck && styles.struck,
  code && styles.code,
];

const styles = StyleSheet.create({
  italic: { fontFamily: fonts.italic },
  bold: { fontFamily: fonts.bold },
  underlined: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
  code: { fontFamily: monospace },
});
