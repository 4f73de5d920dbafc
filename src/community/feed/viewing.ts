import { communityTopics } from '../topics';

/** What a feed shows, of one community or of all; nothing where that is everything. */
export function viewing(topic: string, community: string | undefined) {
  const label = communityTopics.find(({ value }) => value === topic)?.label ?? '';
  if (community) return `${label} in ${community}`;
  return label === 'All' ? undefined : label;
}
