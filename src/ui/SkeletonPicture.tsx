import { StyleSheet, View } from 'react-native';
import { SkeletonShape } from './SkeletonShape';

/** The picture of a card and the row of its three actions. */
export function SkeletonPicture() {
  return (
    <View style={styles.column}>
      <SkeletonShape width="100%" height={200} radius={8} />
      <View style={styles.actions}>
        <SkeletonShape width={40} height={10} />
        <SkeletonShape width={40} height={10} />
        <SkeletonShape width={40} height={10} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  actions: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 10 },
});
