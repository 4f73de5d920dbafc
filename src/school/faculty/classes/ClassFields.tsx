import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { FormError } from '@/ui/form/FormField';
import { SmallButton } from '@/ui/SmallButton';
import { ClassPanel } from './ClassPanel';
import { ClassRowCard } from './ClassRowCard';
import type { ClassRow } from './classRows';
import type { ClassPanelState } from './useClassPanel';

type ClassFieldsProps = {
  rows: readonly ClassRow[];
  onChange: (rows: readonly ClassRow[]) => void;
  panel: ClassPanelState;
  saveLabel: string;
  error?: string;
};

/** What somebody teaches, class by class. */
export const ClassFields = ({ rows, onChange, panel, saveLabel, error }: ClassFieldsProps) => (
  <>
    <View style={styles.divider}>
      <View style={styles.line} />
      <SmallButton label="+ Class" onPress={() => (panel.isOpen ? panel.close() : panel.open())} />
      <View style={styles.line} />
    </View>
    {panel.isOpen ? (
      <ClassPanel panel={panel} saveLabel={saveLabel} />
    ) : (
      rows.map((row) => (
        <ClassRowCard
          key={row.studentClass.value}
          row={row}
          onEdit={() => panel.open(row)}
          onRemove={() => onChange(rows.filter((each) => each !== row))}
        />
      ))
    )}
    <FormError>{error}</FormError>
  </>
);

const styles = StyleSheet.create({
  divider: { alignItems: 'center', flexDirection: 'row', gap: 10, marginTop: 6, width: '100%' },
  line: { backgroundColor: colors.lowGrey, flex: 1, height: 1 },
});
