import { Pressable, StyleSheet } from 'react-native';
import { colors } from '@/core/theme';
import { TextField, type TextFieldProps } from '../form/TextField';
import { AppIcon } from '../icons/AppIcon';

type ContactFieldProps = Pick<TextFieldProps, 'label' | 'required' | 'error' | 'placeholder' | 'leading'> & {
  label: string;
  value: string;
  /** The pencil. Without it the field is locked. */
  onEdit?: () => void;
};

/** A phone number or an e-mail address that is changed in a window of its own, and never typed in here. */
export const ContactField = ({ onEdit, ...field }: ContactFieldProps) => (
  <TextField
    {...field}
    verified={field.value !== ''}
    // Grey only while it is locked.
    {...(onEdit ? { editable: false } : { readOnly: true })}
    trailing={
      onEdit && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Edit ${field.label}`}
          onPress={onEdit}
          style={styles.pencil}
        >
          <AppIcon name="Edit" size={18} color={colors.OldPink} />
        </Pressable>
      )
    }
  />
);

const styles = StyleSheet.create({
  pencil: { alignItems: 'center', alignSelf: 'stretch', justifyContent: 'center', paddingLeft: 8, paddingRight: 16 },
});
