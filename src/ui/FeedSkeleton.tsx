import { StyleSheet, View } from 'react-native';
import { SkeletonList } from './SkeletonList';
import { SkeletonPicture } from './SkeletonPicture';
import { SkeletonShape } from './SkeletonShape';

/** Stands in for a list of posts. */
export function FeedSkeleton() {
  return (
    <SkeletonList
      card={
        <>
          <View style={styles.author}>
            <SkeletonShape width={50} height={50} radius={25} />
            <View style={styles.lines}>
              <SkeletonShape width={120} height={15} />
              <SkeletonShape width={80} height={12} />
            </View>
          </View>
          <SkeletonPicture />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  author: { alignItems: 'center', flexDirection: 'row', gap: 10, padding: 10 },
  lines: { gap: 5 },
});
