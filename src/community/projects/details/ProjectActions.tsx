import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Project } from '@/core/records/projects';
import { SmallButton } from '@/ui/SmallButton';
import { ApprovalDialogs } from '../approval/ApprovalDialogs';
import { useApproval } from '../approval/useApproval';
import { useSummaryDocument } from './useSummaryDocument';

type ProjectActionsProps = {
  project: Project;
  /** A visitor only looks. */
  guest: boolean;
  /** The project has become another one. */
  onChanged: () => void;
};

const summarized = ['PUBLISHED', 'COMPLETED'];

/** What the reader may do with a project, as the backend tells. */
export function ProjectActions({ project, guest, onChanged }: ProjectActionsProps) {
  const navigation = useNavigation();
  const approval = useApproval(onChanged);
  const summary = useSummaryDocument(project);
  const openWeb = () => navigation.navigate('OpenFromWeb');

  const buttons = [
    project.canEdit && { label: 'Edit', onPress: openWeb },
    project.canMarkAsCompleted && {
      label: 'Mark Completed',
      busy: approval.loading,
      onPress: () => approval.start(project),
    },
    project.evaluationRequired && { label: project.evaluated ? 'Evaluated' : 'Evaluate', onPress: openWeb },
  ].filter((button) => typeof button === 'object');

  return (
    <>
      {!guest && summarized.includes(project.projectStatus ?? '') && (
        <View style={styles.row}>
          <SmallButton label="View Summary" busy={summary.busy} onPress={summary.open} />
        </View>
      )}
      {buttons.length > 0 && (
        <View style={styles.row}>
          {buttons.map((button) => (
            <SmallButton key={button.label} {...button} />
          ))}
        </View>
      )}
      <ApprovalDialogs {...approval} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, justifyContent: 'center' },
});
