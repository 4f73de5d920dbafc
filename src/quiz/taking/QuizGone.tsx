import { StyleSheet, View } from 'react-native';
import { resetTo } from '@/core/navigation/navigationRef';
import { DialogText } from '@/ui/DialogText';
import { RoundedButton } from '@/ui/RoundedButton';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';

/** What is left of a quiz whose page was opened without it. */
export const QuizGone = () => (
  <ScreenWithPadding>
    <View style={styles.content}>
      <DialogText>This quiz is no longer open. You can start a new one from the news.</DialogText>
      <RoundedButton label="Home" onPress={() => resetTo('HomeBase')} style={styles.button} />
    </View>
  </ScreenWithPadding>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', flex: 1, gap: 24, justifyContent: 'center', padding: 30 },
  button: { flexGrow: 0 },
});
