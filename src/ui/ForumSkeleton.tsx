import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { SkeletonList } from './SkeletonList';
import { SkeletonPicture } from './SkeletonPicture';

/** Stands in for a list of forums. */
export function ForumSkeleton() {
  return (
    <SkeletonList
      card={
        <View style={styles.card}>
          <SkeletonPicture />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', minHeight: moderateScale(200), width: moderateScale(320) },
});
