import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { SkeletonShape } from '@/ui/SkeletonShape';
import { CIRCLE, QuizCategoryTile } from './QuizCategoryTile';
import type { CategoryChoice } from './useCategoryChoice';

/** The categories to choose from, or why there are none. */
export function CategoryGrid({ choice }: { choice: CategoryChoice }) {
  if (choice.failed) return <Notice text="The categories could not be loaded." onRetry={choice.retry} />;
  return (
    <View style={styles.grid}>
      {choice.loading &&
        [1, 2, 3].map((place) => <SkeletonShape key={place} width={CIRCLE} height={CIRCLE} radius={CIRCLE / 2} />)}
      {choice.titles.map((title) => (
        <QuizCategoryTile
          key={title}
          title={title}
          chosen={choice.chosen.includes(title)}
          onPress={() => choice.toggle(title)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', rowGap: moderateScale(16) },
});
