import { StyleSheet, Text } from 'react-native';
import type { CustomUrlProfile } from '@/core/records/profiles';
import type { UserDetails } from '@/core/session';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { RoundButton } from '@/ui/RoundButton';
import { Touchable } from '@/ui/Touchable';
import { isLinkedKind, linkedProfiles } from './rules';

type SwitchControlProps = {
  user: UserDetails;
  profile: CustomUrlProfile | null;
  onSwitch: () => void;
  onGoBack: () => void;
};

/** Leads from an account to its linked profiles, and from one of them back. */
export function SwitchControl({ user, profile, onSwitch, onGoBack }: SwitchControlProps) {
  if (user.type === 'INDIVIDUAL' && linkedProfiles(profile).length > 0)
    return <RoundButton glyph="Update-Profile-Image" label="Switch profile" onPress={onSwitch} />;
  if (!isLinkedKind(user)) return null;
  return (
    <Touchable onPress={onGoBack} style={styles.pill}>
      <AppIcon name="Previous" size={moderateScale(12)} color={colors.primaryWhite} />
      <Text style={styles.label}> Go back to profile</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    backgroundColor: colors.buttonColor,
    borderRadius: 18,
    flexDirection: 'row',
    minHeight: 36,
    paddingHorizontal: 14,
  },
  label: { color: colors.primaryWhite, fontFamily: fonts.medium, fontSize: size.description },
});
