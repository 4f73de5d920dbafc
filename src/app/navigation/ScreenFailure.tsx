import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { openStart } from '@/core/session/openStart';
import { colors, fonts, size } from '@/core/theme';
import { leaveFor } from '@/ui/leaving/unsavedWork';
import { RoundedButton } from '@/ui/RoundedButton';

type ScreenFailureProps = { text: string; onRetry: () => void };

/** Stands in for a screen that cannot be shown. */
export function ScreenFailure({ text, onRetry }: ScreenFailureProps) {
  const navigation = useNavigation();

  return (
    <View style={styles.screen}>
      <Text role="alert" style={styles.text}>
        {text}
      </Text>
      <View style={styles.buttons}>
        <RoundedButton label="Try again" onPress={onRetry} />
        {navigation.canGoBack() && <RoundedButton label="Back" onPress={navigation.goBack} outlined />}
        <RoundedButton label="Home" onPress={() => leaveFor(openStart)} outlined />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', backgroundColor: colors.lightGray, flex: 1, gap: 20, justifyContent: 'center' },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title, padding: 20, textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, justifyContent: 'center', paddingHorizontal: 20 },
});
