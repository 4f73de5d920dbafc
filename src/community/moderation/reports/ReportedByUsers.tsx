/*
 * Lists the people who reported one post or forum, twenty to a page. The route names the entity,
 * the paged load fetches its reporters, and scrolling near the end asks for the next page. The
 * footer tells how the load stands.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { usePagedLoad } from '@/core/api/usePagedLoad';
import { useParams } from '@/core/navigation/useParams';
import { moderateScale } from '@/core/theme';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { getReportedByUsers, type ReporterEntry } from '../api';
import { ReporterCard } from './ReporterCard';

/**
 * Used both by the paged load and for the row keys, so the two agree on which entries are the
 * same.
 */
const idOf = ({ userId }: ReporterEntry) => userId;

/** Who has reported a post or forum, and why. */
export function ReportedByUsers() {
  const { goBack } = useNavigation();
  // Without an id in the route this is empty: nothing is requested, and the footer is left out
  // too, as it would have no load to speak of.
  const { entityId = '' } = useParams('ReportedByUsers');
  const list = usePagedLoad(
    ['reported by', entityId],
    (page) => getReportedByUsers({ entityId, page, size: 20 }),
    idOf,
    { enabled: entityId !== '' },
  );

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Reported By" goBack={goBack} />
      <LongList
        data={list.items}
        keyExtractor={idOf}
        renderItem={({ item }) => <ReporterCard reporter={item} />}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.1}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={entityId ? <ListEnd list={list} what="reports" waiting={<Waiting />} /> : null}
        // Without a control inside, a keyboard could not scroll it.
        tabIndex={0}
        contentContainerStyle={styles.content}
      />
    </ScreenWithPadding>
  );
}

/**
 * Kept at module level so that it stays the same component between renders; one made inside the
 * screen would be mounted anew each time.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  gap: { height: moderateScale(10) },
  content: { padding: moderateScale(12) },
});
