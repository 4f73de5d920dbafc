import { StyleSheet, Text, TextInput, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { appWindow } from '@/device/window';
import { FormField, fieldText } from '@/ui/form/FormField';
import type { TextState } from '@/ui/form/useForm';
import { useOwnChange } from '@/ui/form/useOwnChange';
import { POST_LENGTH } from './textRules';

/** The text of a post, and how much more fits in. */
export function PostTextField({ value, onChangeText, error }: TextState) {
  const [text, changeText] = useOwnChange(value, onChangeText);
  const left = POST_LENGTH - text.length;

  return (
    <View>
      <FormField error={error}>
        <TextInput
          multiline
          accessibilityLabel="Text of the post"
          placeholder="Write something here..."
          placeholderTextColor={colors.primaryGrey}
          maxLength={POST_LENGTH}
          value={text}
          onChangeText={changeText}
          aria-invalid={Boolean(error)}
          style={styles.box}
        />
      </FormField>
      {left > 0 && <Text style={styles.left}>{`${left} ${left === 1 ? 'character' : 'characters'} left`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...fieldText,
    backgroundColor: colors.primaryWhite,
    borderColor: colors.borderColor,
    borderRadius: moderateScale(12),
    borderWidth: 1,
    height: Math.round(appWindow.height / 4),
    outlineColor: colors.OldPink,
    padding: moderateScale(12),
    textAlignVertical: 'top',
  },
  left: { alignSelf: 'flex-end', color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
});
