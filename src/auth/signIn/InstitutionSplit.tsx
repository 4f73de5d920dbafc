import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { ContactSupport } from '@/ui/ContactSupport';
import { FormScreen } from '@/ui/form/FormScreen';
import { KindCircle } from './KindCircle';

/** The ways in for an institution. */
export function InstitutionSplit() {
  const navigation = useNavigation();

  return (
    <FormScreen centered title="For Institutions" onBack={() => navigation.navigate('entry', undefined, { pop: true })}>
      <View style={styles.kinds}>
        <KindCircle
          label="Admin"
          glyph="Student"
          color={colors.InstitutionCircle}
          onPress={() => navigation.navigate('institutionLogin')}
        />
      </View>
      <ContactSupport />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  kinds: { alignItems: 'center', marginVertical: 20 },
});
