import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { useSession } from '@/core/session/useSession';
import { colors, moderateScale } from '@/core/theme';
import { DashboardItem } from '@/ui/menu/DashboardItem';
import type { AccountMenuEntry } from '@/ui/menu/entries';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { analytics, leaderboard, profile, quizSummary } from '../menu/accountMenu';

/** An older menu of students and readers; nothing in the app opens it. */
export function Dashboard() {
  const navigation = useNavigation();
  const session = useSession();
  const { userType = session?.user?.type } = useParams('Dashboard');
  const isIndividual = userType === 'INDIVIDUAL';

  const entries: AccountMenuEntry[] = [
    profile(1, isIndividual ? 'IndividualProfileEdit' : 'StudentProfileEdit'),
    { id: 4, ...quizSummary },
    { id: 5, ...leaderboard },
    { id: 6, ...analytics },
  ];

  return (
    <ScreenWithPadding>
      <ProfileHeader title={isIndividual ? 'User Dashboard' : 'Dashboard'} goBack={navigation.goBack} />
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        {entries.map((entry) => (
          <DashboardItem key={entry.id} {...entry} userType="CANDIDATE" />
        ))}
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite },
  content: { paddingHorizontal: moderateScale(20) },
});
