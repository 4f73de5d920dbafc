import { StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { SkeletonList } from '@/ui/SkeletonList';
import { SkeletonShape } from '@/ui/SkeletonShape';

/** Stands in for the communities. */
export const CategorySkeleton = () => (
  <SkeletonList
    style={styles.list}
    card={
      <View style={styles.card}>
        <SkeletonShape width={50} height={50} radius={25} />
        <View style={styles.lines}>
          <SkeletonShape width="60%" height={20} />
          <SkeletonShape width="90%" height={15} />
          <View style={styles.divider} />
          <SkeletonShape width="75%" height={15} />
        </View>
      </View>
    }
  />
);

const styles = StyleSheet.create({
  list: { gap: moderateScale(12) },
  card: { ...cardLook, alignItems: 'center', flexDirection: 'row', gap: moderateScale(12), padding: moderateScale(12) },
  lines: { flex: 1, gap: 8 },
  divider: { backgroundColor: colors.lavenderGray, height: 1 },
});
