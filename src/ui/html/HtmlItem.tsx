import { StyleSheet, Text, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import type { Block } from './createPage';
import { HtmlBlock } from './HtmlBlock';
import { htmlText } from './htmlText';

const STEP = moderateScale(16);

/** An item of a list, or a further paragraph of one. */
export function HtmlItem({ block }: { block: Block }) {
  return (
    <View
      {...(block.marker && { role: 'listitem', 'aria-level': block.depth })}
      style={[styles.item, { marginLeft: (block.depth - 1) * STEP }]}
    >
      <Text style={[htmlText.text, styles.marker]}>{block.marker}</Text>
      <View style={styles.content}>
        <HtmlBlock block={block} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row' },
  marker: { minWidth: moderateScale(18) },
  content: { flex: 1 },
});
