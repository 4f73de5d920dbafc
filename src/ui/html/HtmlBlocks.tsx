import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import type { Block } from './createPage';
import { groupBlocks } from './groupBlocks';
import { HtmlBlock } from './HtmlBlock';
import { HtmlItem } from './HtmlItem';

/** Blocks one below the other, those of a list closer together. */
export const HtmlBlocks = ({ blocks }: { blocks: Block[] }) =>
  groupBlocks(blocks, (block) => block.depth > 0).map(({ belong: listed, blocks: group }, position) =>
    listed ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: another text brings other lists
      <View key={position} role="list" style={styles.list}>
        {group.map((block, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: another text brings other items
          <HtmlItem key={place} block={block} />
        ))}
      </View>
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: another text brings other blocks
      group.map((block, place) => <HtmlBlock key={`${position}.${place}`} block={block} />)
    ),
  );

const styles = StyleSheet.create({
  list: { gap: moderateScale(5) },
});
