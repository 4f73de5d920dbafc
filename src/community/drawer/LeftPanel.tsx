import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { isTablet, moderateScale } from '@/core/theme';
import { EdgeTab } from '@/ui/panel/EdgeTab';
import { SidePanel } from '@/ui/panel/SidePanel';
import { DrawerContent } from './DrawerContent';
import { useSections } from './useSections';

type LeftPanelProps = Omit<ComponentProps<typeof DrawerContent>, 'section' | 'onLeave'>;

/** The drawer beside a feed: its topics, the best of the community, and the user's own posts. */
export function LeftPanel(props: LeftPanelProps) {
  const [open, setOpen] = useState(false);
  const section = useSections();
  const close = () => setOpen(false);

  return (
    <>
      <EdgeTab opens label="Open the community panel" onPress={() => setOpen(true)} style={styles.tab} />
      <SidePanel open={open} label="Community" closeLabel="Close the community panel" onClose={close}>
        <DrawerContent {...props} section={section} onLeave={close} />
      </SidePanel>
    </>
  );
}

const styles = StyleSheet.create({
  tab: { height: moderateScale(isTablet ? 50 : 100), left: 0, top: 0, width: moderateScale(20) },
});
