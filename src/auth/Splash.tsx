import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLaunchLink } from '@/core/navigation/links';
import { openStart } from '@/core/session/openStart';
import { colors } from '@/core/theme';
import { logoShownFor } from '@/device/logoShownFor';
import { SplashAnimation } from '@/ui/SplashAnimation';

const DECISION_DELAY = 2000;

/** The first screen: decides from the stored session where the app starts. */
export function Splash() {
  useEffect(() => {
    const timer = setTimeout(async () => {
      await openStart();
      await openLaunchLink();
    }, DECISION_DELAY - logoShownFor());
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.screen}>
      <SplashAnimation />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', backgroundColor: colors.primaryWhite, flex: 1, justifyContent: 'center' },
});
