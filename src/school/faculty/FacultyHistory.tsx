import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import { useParams } from '@/core/navigation/useParams';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { GetFacultyHistoryList } from './api';
import { FacultyPeriodCard } from './FacultyPeriodCard';
import { MemberHead } from './MemberHead';

/** What a faculty member has taught, and when. */
export function FacultyHistory() {
  const navigation = useNavigation();
  const { facultyData: member } = useParams('FacultyHistory');
  const id = member?.id ?? '';
  const periods = usePagedLoad(
    ['faculty history', id],
    (page) => GetFacultyHistoryList(id, page),
    (period) => String(period.id),
    { enabled: id !== '' },
  );
  const none = <Notice text="There are no records to display" />;

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Faculty History" goBack={navigation.goBack} />
      <LongList
        data={periods.items}
        keyExtractor={(period) => String(period.id)}
        renderItem={({ item }) => <FacultyPeriodCard period={item} />}
        onEndReached={periods.loadMore}
        onEndReachedThreshold={0.5}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={member && <MemberHead member={member} />}
        ListFooterComponent={
          member ? (
            <ListEnd
              list={periods}
              what="records"
              waiting={<Text style={styles.loading}>Loading...</Text>}
              empty={none}
            />
          ) : (
            none
          )
        }
        contentContainerStyle={styles.content}
      />
    </ScreenWithPadding>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  gap: { height: moderateScale(12) },
  content: { padding: moderateScale(12) },
  loading: {
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.title,
    padding: moderateScale(20),
    textAlign: 'center',
  },
});
