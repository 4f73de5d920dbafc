import { StyleSheet, Text } from 'react-native';
import { colors, moderateScale, size } from '@/core/theme';
import type { Block } from './createPage';
import { HtmlRuns } from './HtmlRuns';
import { htmlText, monospace } from './htmlText';

/** Per step that the editor moved a paragraph to the right. */
const indents = [0, 3, 5, 7, 9, 11, 13, 15, 19].map((indent) => moderateScale(indent));

/** A paragraph, a heading or a piece of code. */
export function HtmlBlock({ block }: { block: Block }) {
  const { runs, heading, align, indent = 0, code } = block;
  return (
    <Text
      {...(heading && { role: 'heading', 'aria-level': heading })}
      style={[
        htmlText.text,
        heading ? [styles.heading, headings[heading - 1]] : undefined,
        code && styles.code,
        { marginLeft: indents[indent], textAlign: align },
      ]}
    >
      <HtmlRuns runs={runs} linkStyle={styles.link} />
    </Text>
  );
}

/** Per level; the smaller ones are told from the text by their weight alone. */
const headings = [size.header + 2, size.header, size.title].map((fontSize) => ({
  fontSize,
  lineHeight: Math.round(fontSize * 1.35),
}));

const styles = StyleSheet.create({
  // Closer to what it heads than to what is before.
  heading: { marginBottom: moderateScale(-4), marginTop: moderateScale(6) },
  code: {
    backgroundColor: colors.lavenderGray,
    borderRadius: 6,
    fontFamily: monospace,
    padding: moderateScale(10),
  },
  link: { color: colors.Highlight },
});
