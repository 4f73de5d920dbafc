/*
 * Shows the chosen members as chips that wrap over several rows, each with a button that hands its
 * member back through `onRemove`. The list belongs to the caller, so a chip goes only when the
 * caller passes a shorter one; for an empty list nothing is drawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import type { CommunityMember } from './api';

type SelectedMembersProps = { members: CommunityMember[]; onRemove: (member: CommunityMember) => void };

/** Who is about to be added. */
export const SelectedMembers = ({ members, onRemove }: SelectedMembersProps) =>
  members.length > 0 && (
    <View style={styles.chips}>
      {members.map((member) => {
        // With `||` an empty email falls through to the user name, which `??` would not do. The
        // same text labels the remove button.
        const name = member.email || member.userName;
        return (
          <View key={member.userId} style={styles.chip}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Touchable accessibilityLabel={`Remove ${name}`} onPress={() => onRemove(member)} style={styles.remove}>
              <AppIcon name="Delet_Fil" size={14} color={colors.OldPink} />
            </Touchable>
          </View>
        );
      })}
    </View>
  );

/**
 * A chip is at most as wide as its row and only the name may shrink, so a long name is cut while
 * the remove button keeps its 40 by 40 area.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    alignItems: 'center',
    backgroundColor: colors.lavenderGray,
    borderRadius: 20,
    flexDirection: 'row',
    maxWidth: '100%',
    paddingLeft: 14,
  },
  name: { color: colors.primaryBlack, flexShrink: 1, fontFamily: fonts.regular, fontSize: size.description },
  remove: { alignItems: 'center', height: 40, justifyContent: 'center', width: 40 },
});
