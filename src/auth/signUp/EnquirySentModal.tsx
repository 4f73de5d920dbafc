import { Pressable, StyleSheet, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { DialogText } from '@/ui/DialogText';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Logo } from '@/ui/Logo';
import { Overlay } from '@/ui/Overlay';

type EnquirySentModalProps = { visible: boolean; onHome: () => void; onDismiss: () => void };

export function EnquirySentModal({ visible, onHome, onDismiss }: EnquirySentModalProps) {
  return (
    <Overlay visible={visible} label="Successfully Submitted" onDismiss={onDismiss} animation="slide">
      <View style={styles.card}>
        <Logo style={styles.logo} />
        <DialogText>Your request has been</DialogText>
        <DialogText style={styles.result}>Successfully Submitted</DialogText>
        <DialogText>We will contact you in</DialogText>
        <DialogText style={styles.bold}>2 working days</DialogText>
        <Pressable accessibilityRole="button" accessibilityLabel="Home" onPress={onHome} style={styles.home}>
          <AppIcon name="Home_Stroke" size={24} color={colors.primaryWhite} />
        </Pressable>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderRadius: 20,
    gap: 8,
    padding: 24,
    width: '85%',
  },
  logo: { height: moderateScale(60), width: moderateScale(160) },
  // The theme's greens are too light for text on white.
  result: { color: '#1B7F46', fontFamily: fonts.bold, fontSize: size.logoText },
  bold: { color: colors.primaryBlack, fontFamily: fonts.bold },
  home: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    borderRadius: 24,
    height: 48,
    justifyContent: 'center',
    marginTop: 12,
    width: 48,
  },
});
