import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Project } from '@/core/records/projects';
import { moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { Waiting } from '@/ui/Waiting';
import { PostGone } from '../../posts/details/PostGone';
import type { MediaKind } from '../../posts/mediaKinds';
import { Contribution } from '../contributions/Contribution';
import { About } from './About';
import { AddContribution } from './AddContribution';
import { HeaderCard, type ProjectTab } from './HeaderCard';
import { useProject } from './useProject';

type ProjectPageProps = {
  /** As a list told of it. */
  item: Project;
  /** For whom that list was asked for; none for a visitor. */
  requestingUserId: string | undefined;
};

/** A project, what it is about, and what its members have contributed. */
export function ProjectPage({ item, requestingUserId }: ProjectPageProps) {
  const { data: project, failed, reload } = useProject(item, requestingUserId);
  const [tab, setTab] = useState<ProjectTab>('about');
  const [kind, setKind] = useState<MediaKind>('Images');
  const [contributed, setContributed] = useState(0);

  if (project === null) return <PostGone what="project" forVisitors />;
  const isAbout = tab === 'about';
  const header = (
    <HeaderCard
      project={project ?? item}
      activeTab={tab}
      changeTab={(next) => {
        setTab(next);
        setKind('Images');
      }}
    />
  );

  return (
    <>
      {project && !isAbout ? (
        // With what has been added, it begins anew.
        <Contribution key={contributed} project={project} kind={kind} onKind={setKind} header={header} />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {header}
          {project && <About project={project} guest={!requestingUserId} onChanged={reload} />}
          {failed && <Notice text="The project could not be loaded." onRetry={reload} />}
          {!project && !failed && <Waiting />}
        </ScrollView>
      )}
      {requestingUserId && project?.contributionAllowed && (
        <AddContribution
          project={project}
          kind={kind}
          offered={!isAbout}
          onAdded={() => {
            setKind('Images');
            setContributed(contributed + 1);
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(14), padding: moderateScale(12) },
});
