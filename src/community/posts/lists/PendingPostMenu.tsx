import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { Post } from '@/core/records/posts';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { BottomSheet } from '@/ui/BottomSheet';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import type { PostActions } from '../actions/types';

/** What an author can do with a post that is not published. `edit` hands it in again. */
export type PendingPostActions = Pick<PostActions, 'edit' | 'remove'>;

type PendingPostMenuProps = { post: Post; actions: PendingPostActions };

export function PendingPostMenu({ post, actions }: PendingPostMenuProps) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);

  const choose = (action: (post: Post) => void) => () => {
    close();
    action(post);
  };

  return (
    <>
      <Touchable accessibilityLabel="Post menu" aria-expanded={open} onPress={() => setOpen(true)} style={styles.dots}>
        <AppIcon name="Ellipsis-Vertical" size={moderateScale(16)} color={colors.dimGray} style={styles.turned} />
      </Touchable>
      <BottomSheet visible={open} title="Pending post" height={moderateScale(180)} onClose={close}>
        {post.appealAllowed && <Entry label="Appeal" glyph="Tool-Tip_Stroke" onPress={choose(actions.edit)} />}
        <Entry label="Delete" glyph="Delet_Stroke" color={colors.deleteBtn} onPress={choose(actions.remove)} />
      </BottomSheet>
    </>
  );
}

type EntryProps = { label: string; glyph: GlyphName; color?: string; onPress: () => void };

const Entry = ({ label, glyph, color = colors.OldPink, onPress }: EntryProps) => (
  <Touchable onPress={onPress} style={styles.entry}>
    <AppIcon name={glyph} size={moderateScale(20)} color={color} />
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  dots: { alignItems: 'center', height: 44, justifyContent: 'center', width: 36 },
  turned: { transform: [{ rotate: '90deg' }] },
  entry: { alignItems: 'center', flexDirection: 'row', gap: 14, minHeight: 48, paddingHorizontal: 24 },
  label: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
});
