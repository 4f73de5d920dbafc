import { useEffect, useRef } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { appWindow } from '@/device/window';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Overlay } from '@/ui/Overlay';
import { Touchable } from '@/ui/Touchable';
import { Filter } from './Filter';

type SideModalProps = {
  modalOpen: boolean;
  setModalOpen: (open: boolean) => void;
};

/** The drawer with the news filters. Only its tab and an applied filter close it. */
export function SideModal({ modalOpen, setModalOpen }: SideModalProps) {
  return (
    <Overlay visible={modalOpen} label="Filter the news" animation="none">
      <Drawer onClosed={() => setModalOpen(false)} />
    </Overlay>
  );
}

const slide = (offset: Animated.Value, toValue: number) =>
  Animated.timing(offset, { toValue, duration: 250, useNativeDriver: Platform.OS !== 'web' });

function Drawer({ onClosed }: { onClosed: () => void }) {
  const offset = useRef(new Animated.Value(-appWindow.width)).current;
  const close = () => slide(offset, -appWindow.width).start(onClosed);

  useEffect(() => slide(offset, 0).start(), [offset]);

  return (
    <Animated.View style={[styles.drawer, { transform: [{ translateX: offset }] }]}>
      <Filter onApplied={close} />
      <Touchable accessibilityLabel="Close the filters" onPress={close} style={styles.tab}>
        <AppIcon
          name="Double-Left-Angle-Arrow_Bold"
          size={moderateScale(isTablet ? 12 : 18)}
          color={colors.primaryWhite}
        />
      </Touchable>
    </Animated.View>
  );
}

const TAB_WIDTH = moderateScale(isTablet ? 20 : 30);

const styles = StyleSheet.create({
  drawer: {
    alignSelf: 'flex-start',
    backgroundColor: colors.primaryWhite,
    borderBottomRightRadius: 10,
    borderTopRightRadius: 10,
    height: '100%',
    paddingTop: moderateScale(isTablet ? 20 : 50),
    width: isTablet ? '50%' : '80%',
  },
  tab: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    borderBottomRightRadius: 10,
    borderTopRightRadius: 10,
    height: moderateScale(isTablet ? 60 : 100),
    justifyContent: 'center',
    position: 'absolute',
    right: -TAB_WIDTH,
    top: moderateScale(100),
    width: TAB_WIDTH,
  },
});
