import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { colors } from '@/core/theme';
import { ContactSupport } from '@/ui/ContactSupport';
import { FormScreen } from '@/ui/form/FormScreen';
import { LinkLine } from '../LinkLine';
import { KindCircle } from './KindCircle';
import { OrDivider } from './OrDivider';
import { OthersHint } from './OthersHint';

/** Asks which kind of account signs in. */
export function LoginType() {
  const navigation = useNavigation();
  const { header, filter } = useParams('loginType');

  const goBack = () =>
    filter && navigation.canGoBack() ? navigation.goBack() : navigation.navigate('entry', undefined, { pop: true });

  return (
    <FormScreen centered title="Sign In As" onBack={header ? goBack : undefined}>
      <View style={styles.kinds}>
        <KindCircle
          label="Institution"
          glyph="Institution"
          color={colors.InstitutionCircle}
          onPress={() => navigation.navigate('institutionLogin')}
        />
        <KindCircle
          label="Student"
          glyph="Student"
          color={colors.StudentCircle}
          onPress={() => navigation.navigate('StudentSchool')}
        />
        <View>
          <KindCircle
            label="Others"
            glyph="Individual"
            color={colors.IndividualCircle}
            onPress={() => navigation.navigate('Login')}
          />
          <OthersHint />
        </View>
      </View>
      <ContactSupport />
      <OrDivider />
      <LinkLine
        question="Not a part of Zentrovia?"
        link="Sign Up"
        onPress={() => navigation.navigate('Signup', { cards: false })}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: 20 },
});
