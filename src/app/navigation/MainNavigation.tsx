import { Stack } from './Stack';
import { rootScreens } from './screens';

export function MainNavigation() {
  return <Stack initial="Splash" screens={rootScreens} />;
}
