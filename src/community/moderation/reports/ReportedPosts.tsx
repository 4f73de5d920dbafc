/*
 * Shows the reported posts and forums of an institute as a table that grows while it is scrolled.
 * The hook supplies the rows and takes the decisions; a row passes its choice up, and the hook's
 * changed records bring the outcome back into the list. While a decision is under way its row is
 * marked busy and the others wait.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSession } from '@/core/session/useSession';
import { colors } from '@/core/theme';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { Waiting } from '@/ui/Waiting';
import { TableRow } from '../TableRow';
import { ReportedRow } from './ReportedRow';
import { useReportedPosts } from './useReportedPosts';

/**
 * The order must match the cells that a row puts into its TableRow, as nothing else ties a heading
 * to its column.
 */
const columns = ['Type', 'Report Count', 'View Post', 'Action', 'Action Taken By'];

/** The posts and forums of an institute that somebody has reported. */
export function ReportedPosts() {
  const { goBack } = useNavigation();
  // The id in `deciding` is also given to the list as extra data: the items do not change when a
  // decision starts, so the rows would otherwise not be drawn again as busy or waiting.
  const { list, deciding, decide } = useReportedPosts(useSession());
  // False while nothing is loaded as well as for an empty list, so neither the table role nor the
  // headings appear without rows.
  const hasRows = Boolean(list.items?.length);

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Reported Posts" goBack={goBack} />
      <View role={hasRows ? 'table' : undefined} style={styles.body}>
        {hasRows && <TableRow heading>{columns}</TableRow>}
        <LongList
          data={list.items}
          keyExtractor={({ entityId }) => entityId}
          renderItem={({ item }) => (
            <ReportedRow
              entity={item}
              busy={deciding === item.entityId}
              // One is decided at a time.
              waiting={deciding !== undefined && deciding !== item.entityId}
              onDecide={(decision) => decide(item, decision)}
            />
          )}
          extraData={deciding}
          onEndReached={list.loadMore}
          onEndReachedThreshold={0.5}
          ListFooterComponent={
            <ListEnd
              list={list}
              what="reported posts"
              waiting={<Waiting />}
              empty={<Notice text="There are no records to display" />}
            />
          }
        />
      </View>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite, flex: 1 },
});
