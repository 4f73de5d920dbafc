import { StyleSheet, Text, View } from 'react-native';
import { CountryFlag } from '@/ui/contact/CountryFlag';
import { fieldText } from '@/ui/form/FormField';
import { TextField } from '@/ui/form/TextField';
import { UpdateButton } from '@/ui/form/UpdateButton';
import type { CandidateProfile } from '../records';
import { personValues } from '../rules';

/** What the institute knows of a student, who cannot change it. */
export function StudentProfileFrom({ profile = {} }: { profile?: CandidateProfile }) {
  const { firstName, lastName, email, mobile, country, state, city } = personValues(profile);
  const { zentRoviaId = '', candidateId = '', studentClassData, section = '', countryCode } = profile;

  return (
    <>
      <TextField readOnly required label="Zentrovia ID" placeholder="Enter zentrovia Id" value={zentRoviaId} />
      <TextField readOnly required label="Candidate ID" placeholder="Enter candidate Id" value={candidateId} />
      <TextField readOnly required label="First Name" placeholder="Enter first name" value={firstName} />
      <TextField readOnly required label="Last Name" placeholder="Enter last name" value={lastName} />
      <TextField
        readOnly
        required
        label="Class"
        placeholder="Select a class name"
        value={studentClassData?.description ?? ''}
      />
      <TextField readOnly label="Section" placeholder="Select a section" value={section} />
      <TextField readOnly label="Email" placeholder="Enter your email" value={email} />
      <TextField
        readOnly
        required
        label="Phone Number"
        placeholder="Enter your phone number"
        value={mobile}
        leading={
          <View style={styles.code}>
            <CountryFlag flag={undefined} />
            <Text style={fieldText}>+{countryCode || '91'}</Text>
          </View>
        }
      />
      <TextField readOnly required label="Country" placeholder="Select your country" value={country} />
      <TextField readOnly required label="State" placeholder="Select your state" value={state} />
      <TextField readOnly required label="City" placeholder="Select your city" value={city} />
      <UpdateButton modified={false} onPress={() => {}} />
    </>
  );
}

const styles = StyleSheet.create({
  code: { alignItems: 'center', flexDirection: 'row', gap: 6, paddingLeft: 16 },
});
