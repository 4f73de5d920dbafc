import type { Block } from './createPage';

/** Neighbours for which the answer is the same, together. */
export function groupBlocks(blocks: Block[], belongs: (block: Block) => boolean) {
  const groups: { belong: boolean; blocks: Block[] }[] = [];
  for (const block of blocks) {
    const belong = belongs(block);
    const last = groups.at(-1);
    if (last?.belong === belong) last.blocks.push(block);
    else groups.push({ belong, blocks: [block] });
  }
  return groups;
}
