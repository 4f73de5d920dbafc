import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { FormField, fieldBox, fieldText, lockedBox } from '@/ui/form/FormField';
import { TextField } from '@/ui/form/TextField';
import { AppIcon } from '@/ui/icons/AppIcon';
import { RoundedButton } from '@/ui/RoundedButton';

type BoardCardProps = {
  board?: string;
  /** Once there is one, it stays. */
  prefix?: string;
  onPressPrefix: () => void;
  onAdd: () => void;
  /** What is needed to add a class is on its way. */
  loading: boolean;
};

export const BoardCard = ({ board, prefix, onPressPrefix, onAdd, loading }: BoardCardProps) => (
  <View style={styles.card}>
    <RoundedButton label="+ Class & Subjects" onPress={onAdd} busy={loading} style={styles.add} />
    <TextField label="Affiliated Board" readOnly value={board ?? ''} />
    <FormField label="Assessment Prefix">
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Assessment Prefix: ${prefix || 'none yet'}`}
        disabled={Boolean(prefix)}
        onPress={onPressPrefix}
        style={[styles.prefix, Boolean(prefix) && lockedBox]}
      >
        <Text style={fieldText}>{prefix}</Text>
        <AppIcon name="Edit" size={18} color={prefix ? colors.silver : colors.OldPink} />
      </Pressable>
    </FormField>
  </View>
);

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 12, marginTop: 24, padding: moderateScale(16), paddingTop: 0 },
  // Lies on the card's edge.
  add: { alignSelf: 'flex-end', flexGrow: 0, marginBottom: -8, marginTop: -22 },
  prefix: {
    ...fieldBox,
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
});
