/*
 * Keeps whether the news filter is open and puts the tab and its drawer side by side. The tab can
 * only set the flag; the drawer receives the setter as well, because closing starts from inside
 * it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { isTablet, moderateScale } from '@/core/theme';
import { EdgeTab } from '@/ui/panel/EdgeTab';
import { SideModal } from './SideModal';

/** The tab at a screen's left edge that opens the news filter. */
export function FilterTab({ top = moderateScale(isTablet ? 100 : 150) }) {
  const [modalOpen, setModalOpen] = useState(false);

  return (
    <>
      <EdgeTab opens label="Filter the news" onPress={() => setModalOpen(true)} style={[styles.tab, { top }]} />
      <SideModal modalOpen={modalOpen} setModalOpen={setModalOpen} />
    </>
  );
}

const styles = StyleSheet.create({
  tab: { height: moderateScale(isTablet ? 60 : 50), left: 0, width: moderateScale(20) },
});
