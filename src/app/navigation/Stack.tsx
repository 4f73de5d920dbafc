import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';
import type { RouteParams } from '@/core/navigation/routes';
import { ScreenBoundary } from './ScreenBoundary';

type StackProps = {
  /** In the browser's tab, of screens that have no title of their own. */
  title?: string;
  initial: keyof RouteParams;
  /** The screens by route name. */
  screens: Partial<Record<keyof RouteParams, ComponentType>>;
};

const { Navigator, Screen } = createNativeStackNavigator<RouteParams>();

const screenLayout = ({ children }: { children: ReactElement }) => <ScreenBoundary>{children}</ScreenBoundary>;

export function Stack({ title, initial, screens }: StackProps) {
  return (
    <Navigator initialRouteName={initial} screenOptions={{ headerShown: false, title }} screenLayout={screenLayout}>
      {Object.entries(screens).map(([name, component]) => (
        <Screen key={name} name={name as keyof RouteParams} component={component} />
      ))}
    </Navigator>
  );
}
