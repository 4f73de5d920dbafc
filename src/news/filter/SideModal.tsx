/*
 * Wraps the news filters in a side panel whose open state belongs to the parent. Both ways out,
 * the panel's own close and an applied filter, end in the same call that sets the parent's flag to
 * false.
 */
import { StyleSheet } from 'react-native';
import { isTablet, moderateScale } from '@/core/theme';
import { SidePanel } from '@/ui/panel/SidePanel';
import { Filter } from './Filter';

type SideModalProps = {
  modalOpen: boolean;
  setModalOpen: (open: boolean) => void;
};

/** The drawer with the news filters. Only its tab and an applied filter close it. */
export function SideModal({ modalOpen, setModalOpen }: SideModalProps) {
  const close = () => setModalOpen(false);
  return (
    <SidePanel
      open={modalOpen}
      label="Filter the news"
      closeLabel="Close the filters"
      onClose={close}
      style={styles.panel}
      tabStyle={isTablet && styles.tabletTab}
    >
      <Filter onApplied={close} />
    </SidePanel>
  );
}

/**
 * The tablet tab repeats the height and top that FilterTab uses by default there, so the closing
 * tab matches the opening one.
 */
const styles = StyleSheet.create({
  panel: { paddingTop: moderateScale(isTablet ? 20 : 50), width: isTablet ? '50%' : '80%' },
  tabletTab: { height: moderateScale(60), top: moderateScale(100) },
});
