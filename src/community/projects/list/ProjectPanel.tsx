import { StyleSheet } from 'react-native';
import { isTablet, moderateScale } from '@/core/theme';
import { PanelFrame } from '../../panel/PanelFrame';
import { TopicSection } from '../../panel/TopicSection';

type ProjectPanelProps = { topic: string; onTopic: (topic: string) => void };

/** Chooses what the projects are about. */
export const ProjectPanel = ({ topic, onTopic }: ProjectPanelProps) => (
  <PanelFrame label="topics" openerStyle={styles.opener} style={isTablet && styles.tablet}>
    {({ section, close }) => (
      <TopicSection
        section={section}
        topic={topic}
        onTopic={(next) => {
          onTopic(next);
          close();
        }}
      />
    )}
  </PanelFrame>
);

const styles = StyleSheet.create({
  opener: { height: moderateScale(50), top: moderateScale(50) },
  tablet: { width: '65%' },
});
