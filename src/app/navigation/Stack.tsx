import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, type ReactElement, Suspense } from 'react';
import type { RouteParams } from '@/core/navigation/routes';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenLoading } from './ScreenLoading';

type StackProps = {
  initial: keyof RouteParams;
  /** The screens by route name. */
  screens: Partial<Record<keyof RouteParams, ComponentType>>;
};

const { Navigator, Screen } = createNativeStackNavigator<RouteParams>();

const screenOptions = { headerShown: false };

const screenLayout = ({ children }: { children: ReactElement }) => (
  <ScreenBoundary>
    <Suspense fallback={<ScreenLoading />}>{children}</Suspense>
  </ScreenBoundary>
);

export function Stack({ initial, screens }: StackProps) {
  return (
    <Navigator initialRouteName={initial} screenOptions={screenOptions} screenLayout={screenLayout}>
      {Object.entries(screens).map(([name, component]) => (
        <Screen key={name} name={name as keyof RouteParams} component={component} />
      ))}
    </Navigator>
  );
}
