import { StyleSheet, Text, View } from 'react-native';
import type { UserKind } from '@/core/constants';
import type { PostPermission } from '@/core/session/posting';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Overlay } from '@/ui/Overlay';
import { RoundButton } from '@/ui/RoundButton';
import { Touchable } from '@/ui/Touchable';
import { mayStartForums } from './authorRules';

export type PostOption = 'POST' | 'FORUM' | 'Project';

type PostOptionsModalProps = {
  visible: boolean;
  /** In which roles the user may post. */
  permission: PostPermission;
  /** In which roles the user may start projects. */
  projectPermission?: PostPermission;
  userKind?: UserKind;
  onOptionPress: (option: PostOption) => void;
  onClose: () => void;
};

/** Lets the user choose what to create. */
export function PostOptionsModal({
  visible,
  permission,
  projectPermission: projects,
  userKind,
  onOptionPress,
  onClose,
}: PostOptionsModalProps) {
  const hasProjects = projects?.admin || projects?.candidate || projects?.faculty;

  return (
    <Overlay visible={visible} label="What would you like to create?">
      <View style={styles.place}>
        <View style={styles.close}>
          <RoundButton glyph="Close_Bold" label="Close" onPress={onClose} />
        </View>
        <View style={styles.box}>
          <Option glyph="Edit" label="Post" onPress={() => onOptionPress('POST')} />
          {mayStartForums(permission, userKind) && (
            <Option marked glyph="Forum" label="Forum" onPress={() => onOptionPress('FORUM')} />
          )}
          {hasProjects && <Option glyph="Project" label="Project" onPress={() => onOptionPress('Project')} />}
        </View>
      </View>
    </Overlay>
  );
}

type OptionProps = { glyph: GlyphName; label: string; marked?: boolean; onPress: () => void };

const Option = ({ glyph, label, marked = false, onPress }: OptionProps) => (
  <Touchable onPress={onPress} style={styles.option}>
    <AppIcon name={glyph} size={moderateScale(32)} color={colors.OldPink} />
    <Text style={[styles.label, marked && styles.marked]}>{label}</Text>
  </Touchable>
);

const SIDE = moderateScale(isTablet ? 65 : 85);

const styles = StyleSheet.create({
  place: { gap: 8 },
  close: { alignSelf: 'flex-end' },
  box: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 20,
    flexDirection: 'row',
    gap: moderateScale(8),
    padding: moderateScale(14),
  },
  option: {
    alignItems: 'center',
    backgroundColor: colors.backgroundColor,
    borderRadius: 12,
    gap: 6,
    height: SIDE,
    justifyContent: 'center',
    width: SIDE,
  },
  label: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.description },
  marked: { color: colors.Highlight },
});
