import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { I18nextProvider } from 'react-i18next';
import { Provider } from 'react-redux';
import { accountScreens, communityScreens, newsScreens, rootScreens } from '@/app/navigation/screens';
import { queryClient } from '@/core/api/queryClient';
import { i18n } from '@/core/i18n';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { RouteName, RouteParams } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { AlertHost } from '@/ui/alert';
import { LeavingQuestion } from '@/ui/leaving/LeavingQuestion';
import { SnackbarHost } from '@/ui/snackbar';
import { settled } from './actions';
import { type AccountName, type Backend, connectBackend } from './connectBackend';

type ScreenOptions<Name extends RouteName> = {
  params?: RouteParams[Name];
  /** Who is signed in; a visitor when it is left out. */
  account?: AccountName;
  /** Changes the backend, or what the app has stored, before the screen opens. */
  prepare?: (backend: Backend) => unknown;
};

const { Navigator, Screen } = createNativeStackNavigator();

/** Routes that hold others. */
const containers = ['HomeBase', 'NewsNavigation', 'HomeNavigation', 'Account'];
const stacks = [rootScreens, newsScreens, communityScreens, accountScreens];

/** The routes that a screen reaches by their names alone: those beside it, and those around its stack. */
const routesFor = (name: string) =>
  new Set([name, ...containers, ...Object.keys({ ...rootScreens, ...stacks.find((stack) => name in stack) })]);

type Route = { name?: string; params?: object & { screen?: string; params?: object } };

/** The screen that is open, also where it lies inside another route. */
function currentRoute() {
  let { name, params }: Route = navigationRef.getCurrentRoute() ?? {};
  while (name && containers.includes(name) && params?.screen) ({ screen: name, params } = params);
  return { name, params };
}

/**
 * Draws one screen as the app does, on real replies of the stand-in backend, and waits until they are there.
 * The screens that it leads to are empty.
 */
export async function renderScreen<Name extends RouteName>(
  name: Name,
  component: ComponentType,
  { params, account, prepare }: ScreenOptions<Name> = {},
) {
  const backend = await connectBackend(account);
  await prepare?.(backend);

  render(
    <NavigationContainer ref={navigationRef}>
      <Provider store={store}>
        <I18nextProvider i18n={i18n}>
          <QueryClientProvider client={queryClient}>
            <Navigator initialRouteName={name} screenOptions={{ headerShown: false }}>
              {[...routesFor(name)].map((each) => (
                <Screen
                  key={each}
                  name={each}
                  component={each === name ? component : Empty}
                  initialParams={each === name ? params : undefined}
                />
              ))}
            </Navigator>
          </QueryClientProvider>
          <LeavingQuestion />
          <AlertHost />
          <SnackbarHost />
        </I18nextProvider>
      </Provider>
    </NavigationContainer>,
  );
  await settled();

  return {
    backend,
    route: currentRoute,
    /** Returns to the screen that was open before. */
    async goBack() {
      act(navigationRef.goBack);
      await settled();
    },
  };
}

const Empty = () => null;
