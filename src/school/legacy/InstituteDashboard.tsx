import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { useSession } from '@/core/session/useSession';
import { colors, moderateScale } from '@/core/theme';
import { analytics, leaderboard, profile, quizSummary } from '@/profile/menu/accountMenu';
import { DashboardItem } from '@/ui/menu/DashboardItem';
import type { AccountMenuEntry } from '@/ui/menu/entries';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';

const assignment = { icon: 'Assignment', name: 'Assignment', path: 'OpenFromWeb' } as const;

const facultyEntries: AccountMenuEntry[] = [
  profile(1, 'EditFaculty'),
  { id: 6, ...analytics },
  { id: 7, ...assignment },
];

const instituteEntries: AccountMenuEntry[] = [
  profile(1, 'InstitudeProfileEdit'),
  { id: 2, icon: 'Billing', name: 'Billing', data: [{ id: 1, name: 'Tax', path: 'Tax' }] },
  {
    id: 3,
    icon: 'Settings',
    name: 'Configuration',
    data: [
      { id: 1, name: 'Category', path: 'OpenFromWeb' },
      { id: 2, name: 'Curriculum', path: 'OpenFromWeb' },
    ],
  },
  { id: 4, icon: 'Candidate', name: 'Candidate', path: 'OpenFromWeb' },
  { id: 5, icon: 'Faculty', name: 'Faculty', path: 'OpenFromWeb' },
  { id: 6, ...quizSummary },
  { id: 7, ...assignment },
  { id: 8, ...leaderboard },
  { id: 9, ...analytics },
];

/** An older menu of schools and their faculty; nothing in the app opens it. */
export function InstituteDashboard() {
  const navigation = useNavigation();
  const isFaculty = useSession()?.user?.type === 'FACULTY';

  return (
    <ScreenWithPadding>
      <ProfileHeader title="User Dashboard" goBack={navigation.goBack} />
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        {(isFaculty ? facultyEntries : instituteEntries).map((entry) => (
          <DashboardItem key={entry.name} {...entry} userType={isFaculty ? 'FACULTY' : 'INSTITUTE'} />
        ))}
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite },
  content: { paddingHorizontal: moderateScale(20) },
});
