import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLaunchLink } from '@/core/navigation/links';
import { resetTo } from '@/core/navigation/navigationRef';
import { auth_service, isKnownUser } from '@/core/session';
import { colors } from '@/core/theme';
import { SplashAnimation } from '@/ui/SplashAnimation';

const DECISION_DELAY = 2000;

/** The first screen: decides from the stored session where the app starts. */
export function Splash() {
  useEffect(() => {
    const timer = setTimeout(async () => {
      const user = await auth_service.getUserDetails().catch(() => null);
      resetTo(isKnownUser(user) ? 'HomeBase' : 'Landing');
      await openLaunchLink();
    }, DECISION_DELAY);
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
