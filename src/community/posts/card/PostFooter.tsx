import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PostAsIdentity } from '@/core/store/posts';
import { colors } from '@/core/theme';
import { showSnackbar } from '@/ui/snackbar';
import { IDENTITIES_MISSING, reloadIdentities } from '../identities/useIdentities';
import { ApprovalModal } from '../notices/ApprovalModal';
import { ApprovalModalForum } from '../notices/ApprovalModalForum';
import { LikeButton } from '../reactions/LikeButton';
import type { ReactionControl } from '../reactions/useReaction';
import { BarButton } from './BarButton';
import { IdentitySwitch } from './IdentitySwitch';

type PostFooterProps = {
  /** The accounts that the user can act as; nothing while they are not known. */
  identities: PostAsIdentity[] | undefined;
  /** The one chosen. */
  identity: PostAsIdentity | undefined;
  onSwitchIdentity: () => void;
  reaction: ReactionControl;
  /** False where only an institute's own people may react. */
  canReact?: boolean;
  /** Left out where the comments stand on the page already. */
  onComment?: () => void;
  onShare: () => void;
};

/** The reaction bar under a post or forum. */
export function PostFooter({
  identities,
  identity,
  onSwitchIdentity,
  reaction,
  canReact = true,
  onComment,
  onShare,
}: PostFooterProps) {
  const [refusal, setRefusal] = useState<typeof ApprovalModal>();
  const refuseWith = (modal: typeof ApprovalModal) => setRefusal(() => modal);
  const Refusal = refusal;

  const hasIdentity = () => {
    if (!identities) {
      reloadIdentities();
      showSnackbar(IDENTITIES_MISSING, { isFailure: true });
    }
    if (identities?.length === 0) refuseWith(ApprovalModal);
    return Boolean(identities?.length);
  };
  const mayReact = () => {
    if (canReact) return hasIdentity();
    refuseWith(ApprovalModalForum);
    return false;
  };

  return (
    <View style={styles.bar}>
      <View style={styles.start}>
        <IdentitySwitch identity={identity} hasChoice={(identities?.length ?? 0) > 1} onPress={onSwitchIdentity} />
        <LikeButton reaction={reaction} mayReact={mayReact} />
      </View>
      <BarButton
        glyph="Comments"
        label="Comment"
        disabled={!onComment}
        onPress={() => hasIdentity() && onComment?.()}
      />
      <BarButton glyph="Share_Stroke" label="Share" onPress={onShare} />
      {Refusal && <Refusal isVisible onClose={() => setRefusal(undefined)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    borderTopColor: colors.lightGray,
    borderTopWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 6,
  },
  start: { alignItems: 'center', flexDirection: 'row', gap: 6 },
});
