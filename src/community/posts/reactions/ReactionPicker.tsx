import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReactionKind } from '@/core/records/posts';
import { userReactionIcon } from '@/core/text/posts';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Popover } from '@/ui/popover/Popover';
import { Touchable } from '@/ui/Touchable';
import { reactionKinds, reactionNames } from './reactionKinds';

type ReactionPickerProps = {
  /** The button that it stands above. */
  anchor: RefObject<View | null>;
  /** The picker has closed. */
  onPick: (kind: ReactionKind) => void;
  onClose: () => void;
};

export const ReactionPicker = ({ anchor, onPick, onClose }: ReactionPickerProps) => (
  <Popover visible label="Choose a reaction" anchor={anchor} above onClose={onClose}>
    <View style={styles.row}>
      {reactionKinds.map((kind) => (
        <Touchable
          key={kind}
          accessibilityLabel={reactionNames[kind]}
          onPress={() => {
            onClose();
            onPick(kind);
          }}
          style={styles.kind}
        >
          <AppIcon name={userReactionIcon(kind)} size={moderateScale(isTablet ? 20 : 25)} color={colors.OldPink} />
        </Touchable>
      ))}
    </View>
  </Popover>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  kind: { alignItems: 'center', height: 44, justifyContent: 'center', minWidth: 44 },
});
