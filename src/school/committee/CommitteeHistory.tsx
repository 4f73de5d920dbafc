import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { useParams } from '@/core/navigation/useParams';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { PersonRow } from '@/ui/PersonRow';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { getCommitteeHistory } from './api';
import { PeriodCard } from './PeriodCard';

/** When somebody was on the committee, and for which classes. */
export function CommitteeHistory() {
  const navigation = useNavigation();
  const { data: member } = useParams('CommitteeHistory');
  const { instituteId, userId } = member ?? {};
  const {
    data: periods,
    failed,
    reload,
  } = useLoad(['committee history', instituteId, userId], () => getCommitteeHistory({ instituteId, userId }), {
    enabled: member !== undefined,
  });

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Approval Committee History" goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {member ? (
          <PersonRow photo={member.profileImageurl} name={member.username} />
        ) : (
          <Notice text="There are no records to display" />
        )}
        {periods?.map((period) => (
          <PeriodCard key={period.id} period={period} />
        ))}
        {failed && <Notice text="Error: Failed to load data." onRetry={reload} />}
        {member && !periods && !failed && <Text style={styles.loading}>Loading...</Text>}
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(12), padding: moderateScale(12) },
  loading: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title, textAlign: 'center' },
});
