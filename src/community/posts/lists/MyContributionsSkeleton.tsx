import { StyleSheet, View } from 'react-native';
import { SkeletonList } from '@/ui/SkeletonList';
import { SkeletonShape } from '@/ui/SkeletonShape';

export const MyContributionsSkeleton = () => <SkeletonList count={10} card={<SkeletonRow />} style={styles.list} />;

const SkeletonRow = () => (
  <View style={styles.row}>
    <SkeletonShape width={40} height={40} radius={6} />
    <View style={styles.bars}>
      <SkeletonShape width="60%" height={15} />
      <SkeletonShape width="40%" height={15} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  list: { padding: 16 },
  row: { flexDirection: 'row', gap: 12 },
  bars: { flex: 1, gap: 6 },
});
