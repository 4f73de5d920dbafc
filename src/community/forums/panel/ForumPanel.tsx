import { StyleSheet } from 'react-native';
import type { Forum } from '@/core/records/forums';
import { isTablet, moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { PanelFrame } from '../../panel/PanelFrame';
import { TopicSection } from '../../panel/TopicSection';
import { RelatedSections } from './RelatedSections';
import { useForumPanel } from './useForumPanel';

type ForumPanelProps = {
  /** Somebody who has not signed in. */
  guest?: boolean;
  murmo?: boolean;
  /** Of the list that the panel stands beside. */
  topic?: string;
  onTopic?: (topic: string) => void;
  /** The forum on show: what goes with it takes the place of the topics and the best forums. */
  forum?: Partial<Forum>;
};

/** The panel at the edge of the forum pages. It stands in the body of its screen, below the header. */
export function ForumPanel({ guest = false, murmo = false, topic, onTopic, forum }: ForumPanelProps) {
  const lists = useForumPanel({ guest, murmo, forum });

  return (
    <PanelFrame
      label="forum"
      openerStyle={styles.opener}
      closerStyle={isTablet && (guest ? styles.guestCloser : styles.closer)}
      style={isTablet && { width: guest ? '70%' : '80%' }}
    >
      {({ section, close }) => (
        <>
          {lists.retry && <Notice text="Not everything could be loaded." onRetry={lists.retry} />}
          {!forum && (
            <TopicSection section={section} close={close} topic={topic ?? 'all'} onTopic={(next) => onTopic?.(next)} />
          )}
          <RelatedSections {...lists} guest={guest} murmo={murmo} section={section} onLeave={close} />
        </>
      )}
    </PanelFrame>
  );
}

const closer = (width: number, height: number) => ({
  height: moderateScale(height),
  right: -moderateScale(width),
  top: moderateScale(100),
  width: moderateScale(width),
});

const styles = StyleSheet.create({
  opener: { height: moderateScale(50), top: moderateScale(50) },
  closer: closer(30, 100),
  guestCloser: closer(20, 70),
});
