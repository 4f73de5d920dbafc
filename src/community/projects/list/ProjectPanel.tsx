import { StyleSheet } from 'react-native';
import { isTablet, moderateScale } from '@/core/theme';
import { PanelFrame } from '../../panel/PanelFrame';
import { TopicSection } from '../../panel/TopicSection';

type ProjectPanelProps = { topic: string; onTopic: (topic: string) => void };

/** Chooses what the projects are about. */
export const ProjectPanel = ({ topic, onTopic }: ProjectPanelProps) => (
  <PanelFrame label="topics" openerStyle={styles.opener} style={isTablet && styles.tablet}>
    {(panel) => <TopicSection {...panel} topic={topic} onTopic={onTopic} />}
  </PanelFrame>
);

const styles = StyleSheet.create({
  opener: { height: moderateScale(50), top: moderateScale(50) },
  tablet: { width: '65%' },
});
