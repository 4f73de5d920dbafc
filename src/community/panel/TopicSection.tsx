import { communityTopics } from '../topics';
import { PanelSection } from './PanelSection';
import { TopicRow } from './TopicRow';
import type { SectionOf } from './useSections';

type TopicSectionProps = {
  section: SectionOf;
  /** Of the panel around it. */
  close: () => void;
  topic: string;
  onTopic: (topic: string) => void;
};

/** Chooses what a community screen is about, and closes the panel. */
export const TopicSection = ({ section, close, topic, onTopic }: TopicSectionProps) => (
  <PanelSection {...section('Topics')}>
    {communityTopics.map(({ value, ...look }) => (
      <TopicRow
        key={value}
        {...look}
        selected={value === topic}
        onPress={() => {
          close();
          onTopic(value);
        }}
      />
    ))}
  </PanelSection>
);
