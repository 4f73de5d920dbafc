import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { isRecord } from '@/core/api/contents';
import type { FacultyRecord } from '@/core/records/profiles';
import { facultyMemberId } from '@/core/session/profileIds';
import { getFacultyDataByInstitudeId } from '@/core/session/profiles';
import { INDIA } from '@/ui/form/countries';
import { PhoneField } from '@/ui/form/PhoneField';
import { TextField } from '@/ui/form/TextField';
import { PromotionScreen } from '@/ui/promotion/PromotionScreen';
import { endRole } from '../endedRole';
import { ProfilePage } from '../ProfilePage';
import { personValues } from '../rules';
import { useOwnProfile } from '../useOwnProfile';
import { WhoseProfile } from '../WhoseProfile';
import { Chips } from './Chips';
import { convertSectionsToNumbers } from './rules';

/** A faculty member's own profile, which only the institute can change. */
export function Faculty() {
  const navigation = useNavigation();
  const { user, profile, loading, failed, reload } = useOwnProfile<FacultyRecord>((member) =>
    getFacultyDataByInstitudeId(facultyMemberId(member)),
  );
  const { firstName, lastName, email, mobile, country, state, city } = personValues(profile);
  const hasLeft = profile?.facultyStatus === 'INACTIVE';

  useEffect(() => {
    if (hasLeft) endRole();
  }, [hasLeft]);

  return (
    <ProfilePage
      title="Faculty Profile"
      onBack={navigation.goBack}
      busy={loading}
      onRetry={failed ? reload : undefined}
    >
      <WhoseProfile type={user?.type} instituteName={profile?.instituteName} photo={profile?.attachment} />
      <TextField readOnly required label="First Name" placeholder="Enter first name" value={firstName} />
      <TextField readOnly required label="Last Name" placeholder="Enter last name" value={lastName} />
      <PhoneField readOnly required label="Phone Number" placeholder="Phone number" country={INDIA} value={mobile} />
      <TextField readOnly required label="Email" placeholder="Enter email address" value={email} />
      <TextField
        readOnly
        required
        label="Address Line 1"
        placeholder="Enter your address line 1"
        value={profile?.addressDetail?.addressLine1 ?? ''}
      />
      <TextField
        readOnly
        required
        label="Address Line 2"
        placeholder="Enter your address line 2"
        value={profile?.addressDetail?.addressLine2 ?? ''}
      />
      <TextField readOnly required label="Country" placeholder="Select your country" value={country} />
      <TextField readOnly required label="State" placeholder="Select your state" value={state} />
      <TextField readOnly required label="City" placeholder="Select your city" value={city} />
      <Chips
        title="Classes Assigned"
        labels={(profile?.classSectionSubjectList ?? []).filter(isRecord).map(convertSectionsToNumbers)}
      />
      <Chips title="Subjects Assigned" labels={(profile?.subjects ?? []).filter(isRecord).map(({ name }) => name)} />
      <PromotionScreen screenName="PROFILE_PAGE" userId={facultyMemberId(user)} />
    </ProfilePage>
  );
}
