import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { Waiting } from '@/ui/Waiting';
import { NoPractice } from './NoPractice';
import { PracticeCard } from './PracticeCard';
import type { McqQuestion } from './records';
import type { useAnswers } from './useAnswers';

type PracticeListProps = Pick<ReturnType<typeof useAnswers>, 'answers' | 'choose' | 'submit'> & {
  questions: readonly McqQuestion[] | undefined;
  waiting: boolean;
  /** What is missing can be asked for again. */
  retry: (() => void) | undefined;
};

export function PracticeList({ questions, waiting, retry, answers, choose, submit }: PracticeListProps) {
  if (waiting)
    return (
      <View style={styles.waiting}>
        <Waiting />
        <Text style={styles.text}>Loading Questions...</Text>
      </View>
    );
  if (retry) return <Notice text="The questions could not be loaded." onRetry={retry} />;
  if (!questions?.length) return <NoPractice />;

  return (
    <LongList
      data={questions}
      extraData={answers}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <PracticeCard
          question={item}
          answer={answers[item.questionId]}
          onChoose={(option) => choose(item.questionId, option)}
          onSubmit={() => submit(item)}
        />
      )}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={styles.content}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  text: { color: colors.dimGray, fontFamily: fonts.medium, fontSize: size.title },
  gap: { height: moderateScale(12) },
  // Clear of the tab at the edge.
  content: { paddingHorizontal: moderateScale(26), paddingVertical: moderateScale(12) },
});
