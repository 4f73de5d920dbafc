import { communityTopics } from '../topics';
import { PanelSection } from './PanelSection';
import { TopicRow } from './TopicRow';
import type { SectionOf } from './useSections';

type TopicSectionProps = { section: SectionOf; topic: string; onTopic: (topic: string) => void };

/** Chooses what a community screen is about. */
export const TopicSection = ({ section, topic, onTopic }: TopicSectionProps) => (
  <PanelSection {...section('Topics')}>
    {communityTopics.map(({ value, ...look }) => (
      <TopicRow key={value} {...look} selected={value === topic} onPress={() => onTopic(value)} />
    ))}
  </PanelSection>
);
