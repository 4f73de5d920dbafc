import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { appWindow } from '@/device/window';
import { BottomSheet } from '@/ui/BottomSheet';
import { TextField } from '@/ui/form/TextField';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Notice } from '@/ui/Notice';
import { RoundedButton } from '@/ui/RoundedButton';
import { type Reload, showStored } from '@/ui/showStored';
import { Touchable } from '@/ui/Touchable';
import { useExpiring } from '@/ui/useExpiring';
import { useTask } from '@/ui/useTask';
import { type CommunityMember, createMemberToCommunity, getAssociateUserList } from './api';
import { offeredCandidates } from './offeredCandidates';
import { SelectedMembers } from './SelectedMembers';

type AddMemberSheetProps = {
  communityCategory: string;
  /** Who is in already. */
  members: CommunityMember[];
  reload: Reload;
  onClose: () => void;
  onFailure: () => void;
};

/** Lets new members into a community. */
export function AddMemberSheet({ communityCategory, members, reload, onClose, onFailure }: AddMemberSheetProps) {
  // This one request writes the key in another way.
  const request = { memberType: 'USER', communityCategory: communityCategory.replaceAll('_', '-') } as const;
  const candidates = useLoad(['member candidates', request], () => getAssociateUserList(request));
  const [selected, setSelected] = useState<CommunityMember[]>([]);
  const [search, setSearch] = useState('');
  const [error, setError] = useExpiring('', 2000);
  const { busy, run, drop } = useTask(onFailure, { failed: 'The new members have not been added.' });

  const close = () => {
    // What is on its way must not close a sheet that is opened after this one.
    drop();
    onClose();
  };

  function add() {
    if (selected.length === 0) return setError('Please select at least one user');
    const userIds = selected.map(({ userId }) => userId);
    return run(async () => {
      await createMemberToCommunity({ communityCategory, memberType: 'USER', userIds });
      showStored(reload);
    }, onClose);
  }

  return (
    <BottomSheet visible title="Members" height={appWindow.height * 0.7} onClose={close} ignoresOutside>
      <FlatList
        data={candidates.data && offeredCandidates(candidates.data, [...members, ...selected], search)}
        keyExtractor={({ userId }) => userId}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={styles.content}
        renderItem={({ item }) => (
          <Touchable onPress={() => setSelected([...selected, item])} style={styles.row}>
            <Text style={styles.name}>{item.email || item.userName}</Text>
          </Touchable>
        )}
        ListHeaderComponent={
          <View style={styles.header}>
            <View style={styles.top}>
              <Text accessibilityRole="header" style={styles.title}>
                Members
              </Text>
              <Touchable accessibilityLabel="Close" onPress={close} style={styles.close}>
                <AppIcon name="Close_Bold" size={16} color={colors.dimGray} />
              </Touchable>
            </View>
            <TextField autoCorrect={false} placeholder="Search members..." value={search} onChangeText={setSearch} />
            {error !== '' && (
              <Text role="alert" style={styles.error}>
                {error}
              </Text>
            )}
            <SelectedMembers
              members={selected}
              onRemove={({ userId }) => setSelected(selected.filter((each) => each.userId !== userId))}
            />
          </View>
        }
        ListEmptyComponent={
          candidates.failed ? (
            <Notice text="The list could not be loaded." onRetry={candidates.reload} />
          ) : (
            <Text style={styles.none}>{candidates.data ? 'No members found' : 'Loading ...'}</Text>
          )
        }
      />
      <View style={styles.footer}>
        <RoundedButton label="Add Member" busy={busy} onPress={add} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: moderateScale(20) },
  header: { gap: 12, paddingBottom: 8 },
  top: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
  close: { alignItems: 'center', height: 44, justifyContent: 'center', marginRight: -14, width: 44 },
  error: { color: colors.deleteBtn, fontFamily: fonts.regular, fontSize: size.description },
  row: { borderBottomColor: colors.lavenderGray, borderBottomWidth: 1, justifyContent: 'center', minHeight: 48 },
  name: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
  none: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.title, padding: 20, textAlign: 'center' },
  footer: { flexDirection: 'row', padding: moderateScale(16) },
});
