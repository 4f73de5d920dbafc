import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { appWindow } from '@/device/window';
import { FormScroll } from './form/FormScroll';
import { Overlay } from './Overlay';
import { useBottomInset } from './useBottomInset';

type CustomBottomSheetProps = {
  visible: boolean;
  /** The back key; the content brings its own way to close. */
  onClose: () => void;
  /** Not drawn: "Action" makes a short sheet, and screen readers say it. */
  title: string;
  /** Stays above what scrolls. */
  header?: ReactNode;
  children: ReactNode;
};

export function CustomBottomSheet({ visible, onClose, title, header, children }: CustomBottomSheetProps) {
  return (
    <Overlay visible={visible} label={title} onDismiss={onClose} animation="none" placement="bottom">
      <SlidingSheet short={title === 'Action'} header={header}>
        {children}
      </SlidingSheet>
    </Overlay>
  );
}

type SlidingSheetProps = Pick<CustomBottomSheetProps, 'header' | 'children'> & { short: boolean };

function SlidingSheet({ short, header, children }: SlidingSheetProps) {
  const bottomInset = useBottomInset();
  const offset = useRef(new Animated.Value(appWindow.height)).current;

  useEffect(() => {
    Animated.timing(offset, { toValue: 0, duration: 300, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [offset]);

  return (
    <Animated.View
      style={[
        styles.sheet,
        {
          height: (short ? SHORT : TALL) + bottomInset,
          paddingBottom: bottomInset,
          transform: [{ translateY: offset }],
        },
      ]}
    >
      {header && <View style={styles.header}>{header}</View>}
      <FormScroll style={styles.content}>{children}</FormScroll>
    </Animated.View>
  );
}

const RADIUS = 20;
const SHORT = moderateScale(isTablet ? 100 : 150);
const TALL = moderateScale(isTablet ? 300 : 500);

const styles = StyleSheet.create({
  sheet: {
    backgroundColor: colors.primaryWhite,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    maxHeight: '90%',
    overflow: 'hidden',
  },
  header: { paddingHorizontal: moderateScale(20), paddingTop: moderateScale(12) },
  content: { flexGrow: 1, padding: moderateScale(20) },
});
