import { StyleSheet, View } from 'react-native';
import type { Project } from '@/core/records/projects';
import { toProperCase } from '@/core/text/wording';
import { ChoiceField } from '@/ui/form/ChoiceField';

const COMPLETED = { value: 'COMPLETED', label: 'Completed' };

type StatusFieldProps = { project: Project; completing: boolean; onComplete: () => void };

/** How far a project has come. Who may complete it does so by choosing that. */
export function StatusField({ project, completing, onComplete }: StatusFieldProps) {
  const { projectStatus = '', canMarkAsCompleted = false } = project;
  const current = { value: projectStatus, label: toProperCase(projectStatus) || '-' };

  return (
    <View style={[styles.field, !canMarkAsCompleted && styles.fixed]}>
      <ChoiceField
        label={`Status of ${project.title || 'Untitled'}`}
        hideLabel
        placeholder="Select Status"
        choices={canMarkAsCompleted ? [current, COMPLETED] : [current]}
        selected={completing ? COMPLETED : current}
        onSelect={({ value }) => value === COMPLETED.value && onComplete()}
        locked={!canMarkAsCompleted}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, maxWidth: 200 },
  fixed: { opacity: 0.5 },
});
