/*
 * Puts the library's figures and the choice of a topic into a panel frame. The topic belongs to
 * the caller: a choice goes out through `onTopic` and comes back as a property, while only the
 * visibility of the member list is kept here. The figures do not change with the topic or with the
 * community that is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSession } from '@/core/session/useSession';
import { isTablet, moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { PanelFrame } from '../panel/PanelFrame';
import { Statistics } from '../panel/Statistics';
import { TopicSection } from '../panel/TopicSection';
import { UserListSheet } from '../panel/UserListSheet';
import { useStatistics } from '../panel/useStatistics';

/**
 * Defined outside the component, so that each render hands `useStatistics` the same object.
 */
const library = { instituteId: undefined, communityLibrary: true };

/** The figures of the whole library, and the choice of a topic. */
export function LibraryPanel({ topic, onTopic }: { topic: string; onTopic: (topic: string) => void }) {
  const session = useSession();
  // Waits until the session is known. Until figures arrive `statistics.data` can be undefined, and
  // spreading that below simply adds no properties.
  const statistics = useStatistics(library, { enabled: session !== undefined });
  const [membersShown, setMembersShown] = useState(false);

  return (
    <PanelFrame label="library" openerStyle={styles.opener} closerStyle={styles.closer}>
      {(panel) => (
        <>
          <Statistics {...statistics.data} onPressMembers={() => setMembersShown(true)} />
          {statistics.failed && <Notice text="The figures could not be loaded." onRetry={statistics.reload} />}
          <TopicSection {...panel} topic={topic} onTopic={onTopic} />
          <UserListSheet visible={membersShown} onClose={() => setMembersShown(false)} murmo={false} communityLibrary />
        </>
      )}
    </PanelFrame>
  );
}

const styles = StyleSheet.create({
  opener: { top: moderateScale(50) },
  closer: { height: moderateScale(isTablet ? 60 : 100), top: moderateScale(100) },
});
