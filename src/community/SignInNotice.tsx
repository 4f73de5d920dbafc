import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Notice } from '@/ui/Notice';
import { RoundedButton } from '@/ui/RoundedButton';

/** Stands where a visitor would see what needs an account. */
export function SignInNotice({ what }: { what: string }) {
  const navigation = useNavigation();
  return (
    <View style={styles.place}>
      <Notice text={`Sign in to see ${what}.`} />
      <RoundedButton label="Sign In" onPress={() => navigation.navigate('entry')} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  button: { flexGrow: 0 },
});
