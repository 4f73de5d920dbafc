import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import type { AdminEntry } from '@/core/records/profiles';
import { useSession } from '@/core/session/useSession';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { capitalizeEachWord } from '@/core/text/capitalizeEachWord';
import { colors, moderateScale } from '@/core/theme';
import { fetchAdmins } from '@/profile/institute/fetchAdmins';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { useQuestion } from '@/ui/question/useQuestion';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { SmallButton } from '@/ui/SmallButton';
import { addAdminByInstitute, removeAdminByInstituteId } from '../admins/api';
import { AddAdminModal } from './AddAdminModal';
import { AdminRow } from './AdminRow';

/** An older list of administrators; nothing in the app opens it. */
export function Admins() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const own = useSession()?.user;
  const { userData = own, email = own?.email ?? '' } = useParams('Admins');
  const school = { instituteId: userData?.id ?? '', instituteEmail: email };
  const { instituteId } = school;
  const { data: admins, error } = useAppSelector((state) => state.admins);
  const question = useQuestion();
  const reload = () => dispatch(fetchAdmins(instituteId));
  const [adding, setAdding] = useState(false);

  useEffect(() => {
    if (instituteId) dispatch(fetchAdmins(instituteId));
  }, [dispatch, instituteId]);

  const showAdded = () => {
    setAdding(false);
    reload();
  };

  const invite = ({ firstName = '', lastName = '', email: address = '', instituteId: ownSchool }: AdminEntry) =>
    question.ask({
      message: 'Are you sure you want to resend the request to this admin?',
      send: () =>
        addAdminByInstitute({
          instituteId: ownSchool ?? instituteId,
          instituteEmail: email,
          firstName,
          lastName,
          email: address,
        }),
      onDone: reload,
    });

  const remove = ({ id }: AdminEntry) =>
    question.ask({
      message: 'Are you sure you want to remove this admin?',
      send: () => removeAdminByInstituteId({ ...school, adminId: id }),
      onDone: reload,
    });

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Admins" goBack={navigation.goBack} />
      <View style={styles.top}>
        <SmallButton label="+ Admin" onPress={() => setAdding(true)} />
      </View>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        {error && admins.length === 0 && <Notice text="The administrators could not be loaded." onRetry={reload} />}
        {admins.map((admin) => (
          <AdminRow
            key={admin.id}
            admin={admin}
            name={capitalizeEachWord(`${admin.firstName ?? ''} ${admin.lastName ?? ''}`)}
            onInvite={() => invite(admin)}
            onRemove={() => remove(admin)}
          />
        ))}
      </ScrollView>
      {adding && (
        <AddAdminModal school={school} question={question} onAdded={showAdded} onClose={() => setAdding(false)} />
      )}
      <QuestionDialogs question={question} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'flex-end', backgroundColor: colors.primaryWhite, padding: moderateScale(12) },
  body: { backgroundColor: colors.primaryWhite },
  content: { paddingHorizontal: moderateScale(12) },
});
