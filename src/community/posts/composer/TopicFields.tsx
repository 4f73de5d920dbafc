import { formatStringRegex } from '@/core/text/wording';
import { ChoiceField } from '@/ui/form/ChoiceField';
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

type KeyFieldProps = { label: string; keys: string[]; selected: string; onSelect: (key: string) => void };

const choiceOf = (key: string) => ({ value: key, label: formatStringRegex(key).trim() });

function KeyField({ label, keys, selected, onSelect }: KeyFieldProps) {
  if (keys.length === 0) return null;
  return (
    <ChoiceField
      label={label}
      placeholder="Select Item"
      choices={keys.map(choiceOf)}
      selected={choiceOf(selected)}
      onSelect={({ value }) => onSelect(value)}
    />
  );
}
