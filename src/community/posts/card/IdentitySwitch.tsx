import { StyleSheet, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import type { PostAsIdentity } from '@/core/store/posts';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type IdentitySwitchProps = {
  identity: PostAsIdentity | undefined;
  /** There is another account to choose. */
  hasChoice: boolean;
  onPress: () => void;
};

/** Shows as whom the user reacts and comments, and lets them choose another account. */
export const IdentitySwitch = ({ identity, hasChoice, onPress }: IdentitySwitchProps) => (
  <Touchable
    accessibilityLabel={`Acting as ${identity?.name ?? 'nobody'}`}
    disabled={!hasChoice}
    onPress={onPress}
    style={[styles.switch, hasChoice && styles.choice]}
  >
    <View style={styles.ring}>
      <Picture source={identity?.profileImage || defaultUserProfilePicture} style={styles.photo} />
    </View>
    {hasChoice && <AppIcon name="Down" size={moderateScale(isTablet ? 6 : 10)} color={colors.OldPink} />}
  </Touchable>
);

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
