/*
 * Shows the posts that await approval in an institute, one media kind at a time. The chosen chip
 * lives here as state and is handed to the hook, which loads the matching posts; the result goes
 * on to the list below the chips.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSession } from '@/core/session/useSession';
import { colors, fonts, size } from '@/core/theme';
import { ChipTabs } from '@/ui/ChipTabs';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { type MediaKind, mediaKindNames } from '../../posts/mediaKinds';
import { PendingList } from './PendingList';
import { usePendingPosts } from './usePendingPosts';

/** The posts of an institute that others see only once somebody has approved them. */
export function PendingApproval() {
  const { goBack } = useNavigation();
  // It also serves as the key of the list, so another chip mounts a fresh one and a question left
  // open there goes with the old one.
  const [kind, setKind] = useState<MediaKind>('Images');
  // The count covers all kinds and so belongs to the heading, not to the list: 3 gives "Pending
  // Approval (3)", while 0 leaves the number out.
  const { count, ...pending } = usePendingPosts(useSession(), kind);

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Community" goBack={goBack} />
      <Text role="heading" aria-level={2} style={styles.title}>
        {`Pending Approval ${count > 0 ? `(${count})` : ''}`}
      </Text>
      <ChipTabs tabs={mediaKindNames} selected={kind} onSelect={setKind} />
      <PendingList key={kind} {...pending} />
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  title: {
    backgroundColor: colors.primaryWhite,
    color: colors.primaryBlack,
    fontFamily: fonts.semibold,
    fontSize: size.header,
    paddingHorizontal: 16,
    paddingTop: 14,
  },
});
