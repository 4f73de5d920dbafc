import type { ComponentProps } from 'react';
import { PanelFrame } from '../panel/PanelFrame';
import { DrawerContent } from './DrawerContent';

type LeftPanelProps = Omit<ComponentProps<typeof DrawerContent>, 'section' | 'onLeave'>;

/** The drawer beside a feed: its topics, the best of the community, and the user's own posts. */
export const LeftPanel = (props: LeftPanelProps) => (
  <PanelFrame label="community">
    {({ section, close }) => <DrawerContent {...props} section={section} onLeave={close} />}
  </PanelFrame>
);
