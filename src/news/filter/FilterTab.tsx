import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { SideModal } from './SideModal';

/** The tab at a screen's left edge that opens the news filter. */
export function FilterTab({ top = moderateScale(isTablet ? 100 : 150) }) {
  const [modalOpen, setModalOpen] = useState(false);

  return (
    <>
      <Touchable
        accessibilityLabel="Filter the news"
        hitSlop={{ right: 12 }}
        onPress={() => setModalOpen(true)}
        style={[styles.tab, { top }]}
      >
        <AppIcon
          name="Double-Rifght-Angle-Arrow_Bold"
          size={moderateScale(isTablet ? 12 : 14)}
          color={colors.primaryWhite}
        />
      </Touchable>
      <SideModal modalOpen={modalOpen} setModalOpen={setModalOpen} />
    </>
  );
}

const styles = StyleSheet.create({
  tab: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    borderBottomRightRadius: moderateScale(10),
    borderTopRightRadius: moderateScale(10),
    height: moderateScale(isTablet ? 60 : 50),
    justifyContent: 'center',
    left: 0,
    position: 'absolute',
    width: moderateScale(20),
    zIndex: 1,
  },
});
