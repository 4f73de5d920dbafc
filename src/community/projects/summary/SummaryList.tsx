import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { recordChanged } from '@/core/store/changeRecord';
import { SummaryCards } from '../../summary/SummaryCards';
import { ApprovalDialogs } from '../approval/ApprovalDialogs';
import { useApproval } from '../approval/useApproval';
import { ProjectSummaryCard } from './ProjectSummaryCard';
import type { useProjectSummary } from './useProjectSummary';

/** The projects one by one. Those that are done are sent to a teacher for approval from here. */
export function SummaryList({ list, requestingUserId }: Omit<ReturnType<typeof useProjectSummary>, 'mayAdd'>) {
  const navigation = useNavigation();
  const approval = useApproval(({ id }, { name }) =>
    recordChanged('project', id, { projectStatus: 'COMPLETED', canMarkAsCompleted: false, assigneeName: name }),
  );
  const [chosen, setChosen] = useState<string>();
  const completing = approval.loading || approval.project ? chosen : undefined;

  return (
    <>
      <SummaryCards
        list={list}
        what="projects"
        cardOf={(project) => (
          <ProjectSummaryCard
            project={project}
            completing={completing === project.id}
            onOpen={() => navigation.navigate('BandroDetails', { item: project, requestingUserId })}
            onComplete={() => {
              // One is completed at a time.
              if (approval.loading) return;
              setChosen(project.id);
              approval.start(project);
            }}
            onWeb={() => navigation.navigate('OpenFromWeb')}
          />
        )}
        extraData={completing}
      />
      <ApprovalDialogs {...approval} />
    </>
  );
}
