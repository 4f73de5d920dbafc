import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';
import type { RouteParams } from '@/core/navigation/routes';
import { ScreenBoundary } from './ScreenBoundary';

type StackProps = {
  initial: keyof RouteParams;
  /** The screens by route name. */
  screens: Partial<Record<keyof RouteParams, ComponentType>>;
};

const { Navigator, Screen } = createNativeStackNavigator<RouteParams>();

const screenOptions = { headerShown: false };

const screenLayout = ({ children }: { children: ReactElement }) => <ScreenBoundary>{children}</ScreenBoundary>;

export function Stack({ initial, screens }: StackProps) {
  return (
    <Navigator initialRouteName={initial} screenOptions={screenOptions} screenLayout={screenLayout}>
      {Object.entries(screens).map(([name, component]) => (
        <Screen key={name} name={name as keyof RouteParams} component={component} />
      ))}
    </Navigator>
  );
}
