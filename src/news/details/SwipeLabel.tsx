import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';

/** Tells what letting go of a dragged card will do. */
export function SwipeLabel({ likes }: { likes: boolean }) {
  const color = likes ? '#1E7B45' : colors.deleteBtn;
  return (
    <View style={styles.label}>
      <AppIcon name={likes ? 'Like_Fill' : 'Dislike_Fill'} size={34} color={color} />
      <Text style={[styles.text, { color }]}>{likes ? 'LIKE' : 'DISLIKE'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { alignItems: 'center', backgroundColor: colors.primaryWhite, borderRadius: 12, gap: 6, padding: 16 },
  text: { fontFamily: fonts.bold, fontSize: size.header },
});
