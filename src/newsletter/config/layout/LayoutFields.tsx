import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { FormField } from '@/ui/form/FormField';
import { SwitchRow } from '@/ui/form/SwitchRow';
import { TextField } from '@/ui/form/TextField';
import { Touchable } from '@/ui/Touchable';
import { useExpiring } from '@/ui/useExpiring';
import { PhotoField } from '../PhotoField';
import type { PhotoFieldState } from '../usePhotoField';
import { TemplateModal } from './TemplateModal';
import { ThemeColors } from './ThemeColors';
import { hasColor } from './template';
import type { useLayoutForm } from './useLayoutForm';

type LayoutFieldsProps = { form: ReturnType<typeof useLayoutForm>['form']; logo: PhotoFieldState };

export function LayoutFields({ form, logo }: LayoutFieldsProps) {
  const { values, errors, change } = form;
  const [previewed, setPreviewed] = useState(false);
  const [notActive, setNotActive] = useExpiring('');

  return (
    <>
      <FormField error={errors.color}>
        <View style={styles.heading}>
          <Text style={styles.label}>
            Choose Your Theme Color<Text style={styles.star}> *</Text>
          </Text>
          {hasColor(values) && (
            <Touchable accessibilityRole="link" hitSlop={10} onPress={() => setPreviewed(true)}>
              <Text style={styles.link}>Preview</Text>
            </Touchable>
          )}
        </View>
        <ThemeColors chosen={values.color} onChoose={(color) => change({ color })} />
      </FormField>
      <TextField label="Title" placeholder="Enter Title" {...form.text('title')} />
      <TextField label="Signature" placeholder="Enter Signature" {...form.text('signature')} />
      <TextField label="Message" multiline placeholder="Enter Message" {...form.text('message')} />
      <PhotoField
        photo={logo}
        name="Logo"
        uploadLabel="Upload Logo"
        address={values.logo}
        onRemove={() => change({ logo: null })}
      />
      <FormField error={notActive}>
        <SwitchRow
          label="Active"
          on={values.start}
          onChange={(start) =>
            hasColor(values)
              ? change({ start })
              : setNotActive("Please configure the custom template before enabling the 'Custom Template' option.")
          }
        />
      </FormField>
      <TemplateModal color={values.color} visible={previewed} onClose={() => setPreviewed(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', flexDirection: 'row', gap: 8, justifyContent: 'space-between' },
  label: { color: colors.OldPink, flexShrink: 1, fontFamily: fonts.medium, fontSize: size.title },
  star: { color: colors.deleteBtn },
  link: {
    color: colors.OldPink,
    fontFamily: fonts.medium,
    fontSize: size.description,
    textDecorationLine: 'underline',
  },
});
