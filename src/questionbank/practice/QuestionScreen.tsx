import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { LongList } from '@/ui/LongList';
import { AttemptedCard } from './AttemptedCard';
import type { AttemptedMcq } from './records';

/** Answered questions. */
export const QuestionScreen = ({ questions }: { questions: readonly AttemptedMcq[] }) => (
  <LongList
    // Without a control inside, a keyboard could not scroll it.
    tabIndex={0}
    data={questions}
    keyExtractor={({ _id }) => _id}
    renderItem={({ item }) => <AttemptedCard key={item._id} question={item} />}
    ItemSeparatorComponent={Gap}
    contentContainerStyle={styles.content}
  />
);

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  gap: { height: moderateScale(12) },
  content: { padding: moderateScale(12), paddingTop: 2 },
});
