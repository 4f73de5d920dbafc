import { type Block, leadOf, type Run } from './createPage';

/** All blocks as the pieces of one text. */
export const joinBlocks = (blocks: Block[]): Run[] =>
  blocks.flatMap((block) => {
    const lead = leadOf(block);
    return lead ? [{ text: lead }, ...block.runs] : block.runs;
  });
