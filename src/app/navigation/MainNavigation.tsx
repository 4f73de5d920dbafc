import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { startScreen } from '@/core/session/openStart';
import { colors } from '@/core/theme';
import { Stack } from './Stack';
import { rootScreens } from './screens';

/** Keeps every screen clear of the status bar and the phone's own controls, so that none has to. */
export function MainNavigation() {
  // While the splash shows.
  useEffect(() => {
    startScreen().then((name) => rootScreens[name].fetchCode());
  }, []);

  return (
    <SafeAreaView style={styles.app}>
      <Stack initial="Splash" screens={rootScreens} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  app: { backgroundColor: colors.primaryWhite, flex: 1 },
});
