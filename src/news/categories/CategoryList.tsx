import { ScrollView, StyleSheet } from 'react-native';
import { newsReaderId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { colors, moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { useFilterOptions } from '../filter/useFilterOptions';
import { useNewsNavigation } from '../useNewsNavigation';
import { CategoryTile } from './CategoryTile';

/** Every news category. */
export function CategoryList() {
  const { goHome } = useNewsNavigation();
  const session = useSession();
  const userId = session && newsReaderId(session);
  const { data = [], loading, failed, reload } = useFilterOptions('category', userId);

  return (
    <ScreenWithPadding>
      <ProfileHeader title="All Categories" goBack={goHome} />
      <ScrollView style={styles.body} contentContainerStyle={styles.grid}>
        {data.map(({ title }) => (
          <CategoryTile key={title} title={title} userId={userId} />
        ))}
        {loading && data.length === 0 && <Waiting />}
        {failed && <Notice text="The categories could not be loaded." onRetry={reload} />}
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: moderateScale(12),
    justifyContent: 'center',
    // No side margins: rounded sizes and a browser's scroll bar leave no room to spare for three in a row.
    paddingVertical: moderateScale(12),
  },
});
