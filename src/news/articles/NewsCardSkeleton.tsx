import { StyleSheet, View } from 'react-native';
import { SkeletonShape } from '@/ui/SkeletonShape';
import { cardFrame, PICTURE_HEIGHT } from './ArticleFace';

/** Stands in for an article's card. */
export function NewsCardSkeleton() {
  return (
    <View style={styles.card}>
      <SkeletonShape width="100%" height={PICTURE_HEIGHT} />
      <SkeletonShape width="100%" height={20} />
      <SkeletonShape width="80%" height={15} />
      <SkeletonShape width="90%" height={15} />
      <SkeletonShape width="100%" height={15} />
      <View style={styles.row}>
        <SkeletonShape width={90} height={12} />
        <SkeletonShape width={50} height={12} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardFrame, gap: 8, overflow: 'hidden' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
