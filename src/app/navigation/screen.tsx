import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { describeFailure } from '@/core/api/describeFailure';
import { reloadApp } from '@/device/reloadApp';
import { ScreenFailure } from './ScreenFailure';
import { ScreenLoading } from './ScreenLoading';

type LoadedScreenProps = {
  /** The screen's component, where its code is there already. */
  component: ComponentType | undefined;
  fetchCode: () => Promise<ComponentType>;
};

function LoadedScreen({ component, fetchCode }: LoadedScreenProps) {
  const [Content, setContent] = useState(() => component);
  const [failed, setFailed] = useState(false);

  const open = (onFailure?: () => void) => {
    setFailed(false);
    fetchCode().then(
      (found) => setContent(() => found),
      (problem) => {
        console.error('Screen not loaded:', describeFailure(problem));
        setFailed(true);
        onFailure?.();
      },
    );
  };
  const openFirst = useEffectEvent(() => Content || open());
  useEffect(() => void openFirst(), []);

  if (Content) return <Content />;
  if (!failed) return <ScreenLoading />;
  // A newer version may have replaced the code: then only the whole app can be had anew.
  return <ScreenFailure text="This page could not be loaded." onRetry={() => open(reloadApp)} />;
}

/** A screen whose code is loaded when it is first visited, so that start-up does not grow with their number. */
export function screen<Name extends string>(load: () => Promise<Record<Name, ComponentType>>, name: Name) {
  let component: ComponentType | undefined;
  const fetchCode = async () => {
    component ??= (await load())[name];
    return component;
  };

  return Object.assign(() => <LoadedScreen component={component} fetchCode={fetchCode} />, {
    /** Gets the code ahead of the visit, which asks again where this fails. */
    fetchCode: () => void fetchCode().catch(() => {}),
  });
}
