import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { ActiveAssessmentModal } from '@/assessment/ActiveAssessmentModal';
import { useReminder } from '@/assessment/useReminder';
import type { Place, TabRoutes } from '@/core/navigation/routes';
import { useSession } from '@/core/session/useSession';
import { colors, fonts, isLargeScreen, normalize, verticalScale } from '@/core/theme';
import { handleBackKey } from '@/device/backKey';
import { useMenuFlags } from '@/profile/useMenuFlags';
import type { GlyphName } from '@/ui/icons/AppIcon';
import { leaveFor } from '@/ui/leaving/unsavedWork';
import { Stack } from './Stack';
import { accountScreens, communityScreens, newsScreens } from './screens';
import { circleDiameter, TabIcon } from './TabIcon';

// Phones have it on; in a browser the Tab key would else walk through the tabs that are not on show.
enableScreens();

const { Navigator, Screen } = createBottomTabNavigator();

const NewsNavigation = () => <Stack title="News" initial="CurrentAffairs" screens={newsScreens} />;
const HomeNavigation = () => <Stack title="Community" initial="Home" screens={communityScreens} />;
const ProfileNavigation = () => <Stack title="Account" initial="Profile" screens={accountScreens} />;

function tabOptions(label: string, glyph: GlyphName): BottomTabNavigationOptions {
  return {
    title: label,
    tabBarIcon: ({ focused }) => <TabIcon glyph={glyph} focused={focused} />,
    tabBarLabel: ({ focused }) => <Text style={[styles.label, focused && styles.focusedLabel]}>{label}</Text>,
  };
}

/** Does something else than the router on a press. */
const onPress = (open: () => void) => ({
  tabPress: (event: { preventDefault: () => void }) => {
    event.preventDefault();
    open();
  },
});

export function MyTabs() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { check, reminder } = useReminder();
  const session = useSession(check);
  // Asked for ahead: what comes late moves the Account tab's menu under the finger.
  useMenuFlags(session);

  useFocusEffect(
    useCallback(
      () => handleBackKey(() => leaveFor(() => navigation.navigate('HomeBase', { screen: 'HomeNavigation' }))),
      [navigation],
    ),
  );

  /** A press on a tab returns its stack to the first screen. */
  const openTab = (place: () => Place<TabRoutes>) =>
    onPress(() => leaveFor(() => navigation.navigate('HomeBase', place())));

  return (
    <>
      <Navigator
        initialRouteName="HomeNavigation"
        backBehavior="initialRoute"
        screenOptions={{
          headerShown: false,
          tabBarHideOnKeyboard: true,
          tabBarLabelPosition: 'below-icon',
          tabBarStyle: {
            height: verticalScale(65),
            paddingBottom: verticalScale(isLargeScreen ? 15 : 10),
          },
        }}
      >
        <Screen
          name="NewsNavigation"
          component={NewsNavigation}
          options={tabOptions('News', 'News_Fill')}
          listeners={openTab(() => ({ screen: 'NewsNavigation', params: { screen: 'CurrentAffairs', pop: true } }))}
        />
        <Screen
          name="HomeNavigation"
          component={HomeNavigation}
          options={tabOptions('Community', 'Community_Fill')}
          listeners={openTab(() => ({ screen: 'HomeNavigation', params: { screen: 'Home', pop: true } }))}
        />
        <Screen
          name="Account"
          component={ProfileNavigation}
          options={tabOptions(t('account'), 'Account_Fill')}
          listeners={
            session?.signedIn
              ? openTab(() => ({ screen: 'Account', params: { screen: 'Profile', pop: true } }))
              : onPress(() => navigation.navigate('entry'))
          }
        />
      </Navigator>
      <ActiveAssessmentModal {...reminder} />
    </>
  );
}

const ICON_HEIGHT = 28;
// How far the focused tab's circle hangs out below its icon's place; the label must still fit under it on a small phone.
const overhang = (circleDiameter - ICON_HEIGHT) / 2;

const styles = StyleSheet.create({
  label: { color: colors.lightGrayishBlue, fontFamily: fonts.medium, fontSize: normalize(isLargeScreen ? 8 : 12) },
  focusedLabel: { color: colors.secondaryBlue, marginTop: isLargeScreen ? verticalScale(25) : Math.min(15, overhang) },
});
