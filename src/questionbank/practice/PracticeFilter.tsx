import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isTablet, moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { SidePanel } from '@/ui/panel/SidePanel';
import { SmallButton } from '@/ui/SmallButton';
import { Waiting } from '@/ui/Waiting';
import { ClassButtons } from './ClassButtons';
import { FilterSection } from './FilterSection';
import { FilterTicks } from './FilterTicks';
import type { usePracticeFilter } from './usePracticeFilter';

type PracticeFilterProps = Pick<
  ReturnType<typeof usePracticeFilter>,
  'questions' | 'waiting' | 'retry' | 'classes' | 'subjects' | 'topics' | 'reset'
> & {
  open: boolean;
  onClose: () => void;
  /** Stands below the filters while there are questions. */
  children: ReactNode;
};

/** Narrows the questions down; they change behind it. */
export function PracticeFilter({
  questions,
  waiting,
  retry,
  classes,
  subjects,
  topics,
  reset,
  open,
  onClose,
  children,
}: PracticeFilterProps) {
  const hasQuestions = Boolean(questions?.length);
  return (
    <SidePanel open={open} label="Filters" closeLabel="Close the filters" onClose={onClose} style={styles.panel}>
      <ScrollView contentContainerStyle={styles.content}>
        {hasQuestions && (
          <View style={styles.reset}>
            <SmallButton glyph="Reset" label="Reset" onPress={reset} />
          </View>
        )}
        <FilterSection title="Class" names={classes.names}>
          {(names) => <ClassButtons {...classes} names={names} />}
        </FilterSection>
        <FilterSection title="Subjects" names={subjects.names}>
          {(names) => <FilterTicks {...subjects} names={names} />}
        </FilterSection>
        <FilterSection title="Topics" names={topics.names}>
          {(names) => <FilterTicks {...topics} names={names} />}
        </FilterSection>
        {waiting && !topics.names && <Waiting />}
        {retry && !waiting && <Notice text="The questions could not be loaded." onRetry={retry} />}
        {hasQuestions && children}
      </ScrollView>
    </SidePanel>
  );
}

const styles = StyleSheet.create({
  panel: { width: isTablet ? '50%' : '80%' },
  content: { gap: moderateScale(20), padding: moderateScale(16) },
  reset: { alignItems: 'flex-end' },
});
