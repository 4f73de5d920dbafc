import { type ReactNode, useEffect } from 'react';
import { KeyboardAvoidingView, StatusBar, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { startScreen } from '@/core/session/openStart';
import { colors } from '@/core/theme';
import { useIsCovered } from '@/ui/useIsNewest';
import { Stack } from './Stack';
import { rootScreens } from './screens';

/** Keeps every screen clear of the status bar, the phone's own controls and the keyboard, so that none has to. */
export function MainNavigation() {
  // While the splash shows.
  useEffect(() => {
    startScreen().then((name) => rootScreens[name].fetchCode());
  }, []);

  return (
    <SafeAreaView style={styles.app}>
      <StatusBar barStyle="dark-content" />
      <AboveKeyboard>
        <Stack initial="Splash" screens={rootScreens} />
      </AboveKeyboard>
    </SafeAreaView>
  );
}

/** The keyboard of a field in a dialog moves nothing beneath the dialog. */
const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" enabled={!useIsCovered()} style={styles.screens}>
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  app: { backgroundColor: colors.primaryWhite, flex: 1 },
  screens: { flex: 1 },
});
