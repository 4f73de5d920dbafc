import { StyleSheet, View } from 'react-native';
import type { Project } from '@/core/records/projects';
import { paddedDate } from '@/core/text/dates';
import { moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { FieldLine } from '@/ui/FieldLine';
import { RoundAction } from '@/ui/RoundAction';
import { SmallButton } from '@/ui/SmallButton';
import { Touchable } from '@/ui/Touchable';
import { SummaryTitle } from '../../summary/SummaryTitle';
import { StatusField } from './StatusField';
import { factsAfterStatus, factsBeforeStatus } from './summaryFields';

type ProjectSummaryCardProps = {
  project: Project;
  /** Is about to be completed. */
  completing: boolean;
  onOpen: () => void;
  onComplete: () => void;
  /** Opens what is done in the web app. */
  onWeb: () => void;
};

export const ProjectSummaryCard = ({ project, completing, onOpen, onComplete, onWeb }: ProjectSummaryCardProps) => (
  <View role="article" style={styles.card}>
    <FieldLine label="Date:" value={paddedDate(project.createTime)} />
    <Touchable accessibilityLabel={project.title || 'Untitled'} onPress={onOpen}>
      <SummaryTitle isLink title={project.title || 'Untitled'} />
    </Touchable>
    {factsBeforeStatus(project).map(([label, value]) => (
      <FieldLine key={label} label={label} value={value} />
    ))}
    <FieldLine label="Status: ">
      <StatusField project={project} completing={completing} onComplete={onComplete} />
    </FieldLine>
    {factsAfterStatus(project).map(([label, value]) => (
      <FieldLine key={label} label={label} value={value} />
    ))}
    <FieldLine label="Action: " value="-">
      {project.canEdit || project.evaluationRequired ? (
        <View style={styles.actions}>
          {project.canEdit && <RoundAction glyph="Edit" label="Edit" diameter={34} onPress={onWeb} />}
          {project.evaluationRequired && <SmallButton label="Evaluate" onPress={onWeb} />}
        </View>
      ) : undefined}
    </FieldLine>
  </View>
);

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 8, padding: moderateScale(14) },
  actions: { alignItems: 'center', flexDirection: 'row', gap: 12 },
});
