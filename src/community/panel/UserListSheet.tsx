import { FlatList, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { Overlay } from '@/ui/Overlay';
import { PersonRow } from '@/ui/PersonRow';
import { RoundedButton } from '@/ui/RoundedButton';
import { useBottomInset } from '@/ui/useBottomInset';
import { Waiting } from '@/ui/Waiting';
import { type MembersScope, useMembers } from './useMembers';

type UserListSheetProps = MembersScope & { visible: boolean; onClose: () => void };

/** The members of a community, those who contribute most first. */
export const UserListSheet = ({ visible, onClose, ...scope }: UserListSheetProps) => (
  <Overlay
    visible={visible}
    label="Top Members by Contribution"
    onDismiss={onClose}
    animation="slide"
    placement="bottom"
  >
    <View style={styles.sheet}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          Top Members <Text style={styles.subtitle}>{'\n'} by Contribution</Text>
        </Text>
        <RoundedButton label="Close" onPress={onClose} style={styles.close} />
      </View>
      <MemberList {...scope} />
    </View>
  </Overlay>
);

const FAILURE = 'Failed to load users';

function MemberList(scope: MembersScope) {
  const bottomInset = useBottomInset();
  const { items, failed, loading, loadMore, loadingMore, moreFailed } = useMembers(scope);

  if (failed) return <Text style={styles.failure}>{FAILURE}</Text>;
  const end = moreFailed ? (
    <Notice text={FAILURE} onRetry={loadMore} />
  ) : loadingMore || (loading && !items) ? (
    <Waiting />
  ) : null;

  return (
    <FlatList
      // No row can be pressed: the keyboard scrolls the list itself.
      tabIndex={0}
      contentContainerStyle={{ paddingBottom: bottomInset }}
      data={items}
      keyExtractor={({ userId }) => userId}
      renderItem={({ item: { name, type, profileImageurl } }) => (
        <PersonRow name={name} type={type} photo={profileImageurl} />
      )}
      // The notice moves the end of the list, which is then reached anew.
      onEndReached={moreFailed ? undefined : loadMore}
      onEndReachedThreshold={0.3}
      ListFooterComponent={end}
    />
  );
}

const styles = StyleSheet.create({
  sheet: {
    backgroundColor: colors.primaryWhite,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    maxHeight: '80%',
    padding: 16,
  },
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', paddingBottom: 10 },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
  subtitle: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  close: { flexGrow: 0 },
  failure: { color: colors.red, fontFamily: fonts.regular, fontSize: size.title, padding: 20, textAlign: 'center' },
});
