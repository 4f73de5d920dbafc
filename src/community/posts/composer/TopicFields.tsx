import { KeyField } from './KeyField';
import type { PostTargetChoice } from './usePostTarget';

/** In which community and under which topic of its place the post stands. */
export function TopicFields({ author: { target, picked, pick } }: { author: PostTargetChoice }) {
  if (!target?.place) return null;
  const { categoryMap, topicMap } = target.place;

  return (
    <>
      <KeyField
        label="Community"
        keys={categoryMap}
        selected={target.communityCategory}
        onSelect={(community) => pick({ ...picked, community })}
      />
      <KeyField
        label="Topic"
        keys={topicMap}
        selected={target.category}
        onSelect={(topic) => pick({ ...picked, topic })}
      />
    </>
  );
}
