import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { LinkLine } from '@/auth/LinkLine';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { Logo } from '@/ui/Logo';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';

type SignInPromptProps = { visible: boolean; onClose: () => void };

/** Visitors may read the articles, but not take the quiz. */
export function SignInPrompt({ visible, onClose }: SignInPromptProps) {
  const navigation = useNavigation();

  const signIn = () => {
    onClose();
    navigation.navigate('Login');
  };

  const signUp = () => {
    onClose();
    navigation.navigate('Signup', { cards: false });
  };

  return (
    <Overlay visible={visible} label="Please Sign in to Attempt a Quiz" onDismiss={onClose}>
      <DialogCard style={styles.card} buttons={<RoundedButton label="Close" onPress={onClose} outlined />}>
        <Logo style={styles.logo} />
        <DialogText style={styles.request}>
          Please Sign in {'\n'}
          <DialogText style={styles.purpose}>to Attempt a Quiz</DialogText>
        </DialogText>
        <LinkLine question="Already a member of zentrovia?" link="Sign in" onPress={signIn} />
        <DialogText>OR</DialogText>
        <LinkLine question="Not a member of Zentrovia?" link="Sign up" onPress={signUp} />
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: '90%' },
  logo: { height: moderateScale(50), width: moderateScale(160) },
  request: { color: colors.primaryBlack, fontSize: size.header },
  purpose: { color: colors.primaryBlack, fontFamily: fonts.bold, fontSize: size.header },
});
