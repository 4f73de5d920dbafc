import { StyleSheet, View } from 'react-native';
import { resetTo } from '@/core/navigation/navigationRef';
import { colors } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { RoundedButton } from '@/ui/RoundedButton';

/** Stands where the post would: it was removed, or the page was opened without it or by nobody who signed in. */
export const PostGone = () => (
  <View style={styles.content}>
    <Notice text="There is no post to show here." />
    <RoundedButton label="Home" onPress={() => resetTo('HomeBase')} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', backgroundColor: colors.primaryWhite, flexGrow: 1 },
  button: { flexGrow: 0 },
});
