import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { colors } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { RoundButton } from '@/ui/RoundButton';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { EditProfileForm } from './EditProfileForm';

/** Name, e-mail address and photo of an account of the older backend; nothing in the app opens it. */
export function EditProfile() {
  const navigation = useNavigation();
  const account = useAppSelector((state) => state.auth.userData);

  return (
    <ScreenWithPadding>
      <View style={styles.screen}>
        <View style={styles.back}>
          <RoundButton glyph="Previous" label="Back" onPress={navigation.goBack} />
        </View>
        {account.id ? (
          <EditProfileForm id={account.id} account={account} />
        ) : (
          <Notice text="There is no profile to edit here." />
        )}
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.primaryWhite, flex: 1 },
  back: { padding: 10 },
});
