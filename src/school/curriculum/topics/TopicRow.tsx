import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { useRevealed } from '@/ui/form/FormScroll';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type TopicRowProps = {
  name: string;
  /** Comes into sight at the end of the others. */
  isNew?: boolean;
  onRemove: () => void;
  /** One is removed at a time. */
  disabled: boolean;
};

export const TopicRow = ({ name, isNew = false, onRemove, disabled }: TopicRowProps) => (
  <View ref={useRevealed(isNew ? 'new' : undefined)} style={styles.row}>
    <Text style={styles.name}>{name}</Text>
    <Touchable accessibilityLabel={`Remove ${name}`} disabled={disabled} onPress={onRemove} style={styles.remove}>
      <AppIcon name="Delet_Stroke" size={18} color={disabled ? colors.lowGrey : colors.deleteBtn} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderTopColor: colors.lavenderGray,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: 8,
    width: '100%',
  },
  name: { color: colors.dimGray, flex: 1, fontFamily: fonts.regular, fontSize: size.title, paddingVertical: 8 },
  remove: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
});
