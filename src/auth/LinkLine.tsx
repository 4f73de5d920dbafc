import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

type LinkLineProps = { question: string; link: string; onPress: () => void };

/** "Already a Member? Sign In": a question and the way on. */
export function LinkLine({ question, link, onPress }: LinkLineProps) {
  return (
    <View style={styles.line}>
      <Text style={styles.question}>{question}</Text>
      <Pressable accessibilityRole="button" hitSlop={8} onPress={onPress}>
        <Text style={styles.link}>{link}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: 'center', columnGap: 6, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  question: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.description },
  link: { color: colors.OldPink, fontFamily: fonts.bold, fontSize: size.description, textDecorationLine: 'underline' },
});
