import { StyleSheet, View } from 'react-native';
import type { PostAsIdentity } from '@/core/records/posts';
import { IdentitySwitch } from '../identities/IdentitySwitch';
import { AdmissionNotice } from '../notices/AdmissionNotice';
import { useAdmission } from '../notices/useAdmission';
import type { ReactionControl } from '../reactions/useReaction';
import { BarButton } from './BarButton';
import { FooterRow } from './FooterRow';
import { LikeButton } from './LikeButton';

type PostFooterProps = {
  /** The accounts that the user can act as; nothing while they are not known. */
  identities: PostAsIdentity[] | undefined;
  /** The one chosen. */
  identity: PostAsIdentity | undefined;
  onChooseIdentity: (userId: string) => void;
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
  onChooseIdentity,
  reaction,
  canReact,
  onComment,
  onShare,
}: PostFooterProps) {
  const { hasIdentity, mayReact, notice } = useAdmission(identities, canReact);

  return (
    <FooterRow>
      <View style={styles.start}>
        <IdentitySwitch identities={identities} identity={identity} onChoose={onChooseIdentity} />
        <LikeButton reaction={reaction} mayReact={mayReact} />
      </View>
      <BarButton
        glyph="Comments"
        label="Comment"
        disabled={!onComment}
        onPress={() => hasIdentity() && onComment?.()}
      />
      <BarButton glyph="Share_Stroke" label="Share" onPress={onShare} />
      <AdmissionNotice {...notice} />
    </FooterRow>
  );
}

const styles = StyleSheet.create({
  start: { alignItems: 'center', flexDirection: 'row', gap: 6 },
});
