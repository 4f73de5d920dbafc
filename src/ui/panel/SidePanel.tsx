import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { appWindow } from '@/device/window';
import { Overlay } from '../Overlay';
import { EdgeTab } from './EdgeTab';

type SidePanelProps = {
  open: boolean;
  /** What a screen reader calls it. */
  label: string;
  closeLabel: string;
  /** The tab at its edge. Nothing else closes it, but what its content does. */
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Slides in from the left, and out again. */
export function SidePanel({ open, label, closeLabel, onClose, style, tabStyle, children }: SidePanelProps) {
  const offset = useRef(new Animated.Value(-appWindow.width)).current;
  const [drawn, setDrawn] = useState(open);
  if (open && !drawn) setDrawn(true);

  useEffect(() => {
    const toValue = open ? 0 : -appWindow.width;
    const slide = Animated.timing(offset, { toValue, duration: 250, useNativeDriver: Platform.OS !== 'web' });
    slide.start(({ finished }) => finished && setDrawn(open));
    return () => slide.stop();
  }, [open, offset]);

  return (
    <Overlay visible={drawn} label={label} animation="none">
      <Animated.View style={[styles.panel, style, !open && styles.leaving, { transform: [{ translateX: offset }] }]}>
        {children}
        <EdgeTab label={closeLabel} onPress={onClose} style={[styles.tab, tabStyle]} />
      </Animated.View>
    </Overlay>
  );
}

const TAB_WIDTH = moderateScale(isTablet ? 20 : 30);

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'flex-start',
    backgroundColor: colors.primaryWhite,
    borderBottomRightRadius: 10,
    borderTopRightRadius: 10,
    height: '100%',
    width: isTablet ? '60%' : '80%',
  },
  leaving: { pointerEvents: 'none' },
  tab: {
    height: moderateScale(isTablet ? 50 : 100),
    right: -TAB_WIDTH,
    top: moderateScale(isTablet ? 50 : 100),
    width: TAB_WIDTH,
  },
});
