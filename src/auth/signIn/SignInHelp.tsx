import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { ContactSupport } from '@/ui/ContactSupport';

/** The row under a sign-in form. */
export function SignInHelp({ onForgotPassword }: { onForgotPassword: () => void }) {
  return (
    <View style={styles.row}>
      <Pressable accessibilityRole="button" hitSlop={8} onPress={onForgotPassword}>
        <Text style={styles.text}>Forgot Password?</Text>
      </Pressable>
      <ContactSupport />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, justifyContent: 'space-between' },
  text: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.description },
});
