import { Image, StyleSheet } from 'react-native';
import { colors, fonts, isTablet, size } from '@/core/theme';
import { appWindow } from '@/device/window';
import { DialogCard } from './DialogCard';
import { DialogText } from './DialogText';
import { AppIcon } from './icons/AppIcon';
import { Overlay } from './Overlay';
import { Touchable } from './Touchable';

type NoInternetModalProps = {
  modalVisible: boolean;
  /** The button and the back key. */
  onRetry: () => void;
};

const TEXT = 'No Network Connection. Try using other network or try after sometime';

const picture = require('../../assets/images/ic_no_network.png');

export function NoInternetModal({ modalVisible, onRetry }: NoInternetModalProps) {
  return (
    <>
      {/* Loaded ahead: a browser cannot fetch it once the connection is lost. */}
      <Image source={picture} style={styles.ahead} aria-hidden />
      <Overlay visible={modalVisible} label="No Network Connection" onDismiss={onRetry} animation="slide">
        <DialogCard
          buttons={
            <Touchable accessibilityLabel="Try again" onPress={onRetry} style={styles.retry}>
              <AppIcon name="Reset" size={20} color={colors.primaryWhite} />
            </Touchable>
          }
        >
          <Image source={picture} resizeMode="contain" style={styles.picture} />
          <DialogText style={styles.text}>{TEXT}</DialogText>
        </DialogCard>
      </Overlay>
    </>
  );
}

const styles = StyleSheet.create({
  ahead: { height: 0, position: 'absolute', width: 0 },
  picture: {
    height: appWindow.width / (isTablet ? 2.8 : 2.3),
    width: appWindow.width / (isTablet ? 2.5 : 2),
  },
  text: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.header },
  retry: {
    alignItems: 'center',
    backgroundColor: colors.buttonColor,
    borderRadius: 24,
    height: 48,
    justifyContent: 'center',
    width: 48,
  },
});
