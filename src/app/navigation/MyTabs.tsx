import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Stack } from './Stack';
import { accountScreens, communityScreens, newsScreens } from './screens';

const { Navigator, Screen } = createBottomTabNavigator();

const NewsNavigation = () => <Stack initial="CurrentAffairs" screens={newsScreens} />;
const HomeNavigation = () => <Stack initial="Home" screens={communityScreens} />;
const ProfileNavigation = () => <Stack initial="Profile" screens={accountScreens} />;

export function MyTabs() {
  return (
    <Navigator initialRouteName="HomeNavigation" screenOptions={{ headerShown: false }}>
      <Screen name="NewsNavigation" component={NewsNavigation} />
      <Screen name="HomeNavigation" component={HomeNavigation} />
      <Screen name="Account" component={ProfileNavigation} />
    </Navigator>
  );
}
