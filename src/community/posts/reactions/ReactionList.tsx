import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { HorizontalLine } from '@/ui/HorizontalLine';
import { Notice } from '@/ui/Notice';
import { PersonRow } from '@/ui/PersonRow';
import { RoundedButton } from '@/ui/RoundedButton';
import { Waiting } from '@/ui/Waiting';
import { getLikeEventListCount, getLikeUserList } from './api';
import { ReactionTabs } from './ReactionTabs';
import type { ReactionTab } from './reactionKinds';

type ReactionListProps = {
  entityId: string;
  userId: string | undefined;
  tab: ReactionTab;
  onChangeTab: (tab: ReactionTab) => void;
  onClose: () => void;
};

export function ReactionList({ entityId, userId, tab, onChangeTab, onClose }: ReactionListProps) {
  const counts = useLoad(['reaction counts', entityId], () => getLikeEventListCount(entityId));
  const people = useLoad(['reactions', entityId, userId, tab], () =>
    getLikeUserList({ postId: entityId, userId, type: tab }),
  );

  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        Reactions
      </Text>
      <ReactionTabs
        counts={counts.data ?? {}}
        active={tab}
        onChange={(next) => {
          onChangeTab(next);
          counts.reload();
        }}
      />
      <ScrollView style={styles.list}>
        {people.data?.map(({ userId, username, userType, profileImage }, index) => (
          <View key={userId}>
            {index > 0 && <HorizontalLine />}
            <PersonRow photo={profileImage} name={username} type={userType} />
          </View>
        ))}
        {!people.data && people.loading && <Waiting />}
        {people.failed && <Notice text={SOMETHING_WENT_WRONG} onRetry={people.reload} />}
      </ScrollView>
      <View style={styles.buttons}>
        <RoundedButton label="Close" onPress={onClose} style={styles.close} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 20,
    gap: 8,
    height: moderateScale(400),
    maxHeight: '85%',
    padding: moderateScale(16),
    width: '90%',
  },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
  list: { flex: 1 },
  buttons: { alignItems: 'center' },
  close: { flexGrow: 0 },
});
