import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import type { PostAsIdentity } from '@/core/records/posts';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import { IdentitySheet } from './IdentitySheet';

type IdentitySwitchProps = {
  /** The accounts that the user can act as; nothing while they are not known. */
  identities: PostAsIdentity[] | undefined;
  /** The one chosen. */
  identity: PostAsIdentity | undefined;
  onChoose: (userId: string) => void;
};

/** Shows as whom the user reacts and comments, and lets them choose another account. */
export function IdentitySwitch({ identities = [], identity, onChoose }: IdentitySwitchProps) {
  const [choosing, setChoosing] = useState(false);
  const hasChoice = identities.length > 1;

  return (
    <>
      <Touchable
        accessibilityLabel={`Acting as ${identity?.name ?? 'nobody'}`}
        disabled={!hasChoice}
        onPress={() => setChoosing(true)}
        style={[styles.switch, hasChoice && styles.choice]}
      >
        <View style={styles.ring}>
          <Picture source={identity?.profileImage || defaultUserProfilePicture} style={styles.photo} />
        </View>
        {hasChoice && <AppIcon name="Down" size={moderateScale(isTablet ? 6 : 10)} color={colors.OldPink} />}
      </Touchable>
      {choosing && (
        <IdentitySheet
          identities={identities}
          selectedId={identity?.userId}
          onSelect={onChoose}
          onClose={() => setChoosing(false)}
        />
      )}
    </>
  );
}

const PHOTO = moderateScale(isTablet ? 16 : 24);
const RING = PHOTO + 6;

const styles = StyleSheet.create({
  switch: {
    alignItems: 'center',
    borderColor: 'transparent',
    borderRadius: 10,
    borderWidth: 1,
    flexDirection: 'row',
    gap: 6,
    minHeight: 40,
    paddingHorizontal: 6,
  },
  choice: { borderColor: colors.borderColor },
  ring: {
    alignItems: 'center',
    borderColor: colors.Highlight,
    borderRadius: RING / 2,
    borderStyle: 'dotted',
    borderWidth: 1,
    height: RING,
    justifyContent: 'center',
    width: RING,
  },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
});
