import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import type { LegacyAccount } from '@/core/store/profile';
import { capitalizeEachWord } from '@/core/text/capitalizeEachWord';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { FormError } from '@/ui/form/FormField';
import { FormScroll } from '@/ui/form/FormScroll';
import { SubmitContext } from '@/ui/form/submit';
import { EmailField, TextField } from '@/ui/form/TextField';
import { HorizontalLine } from '@/ui/HorizontalLine';
import { RoundedButton } from '@/ui/RoundedButton';
import { EditablePhoto } from './EditablePhoto';
import { EmailCodeSheet } from './EmailCodeSheet';
import { useEditProfile } from './useEditProfile';

type EditProfileFormProps = { id: string; account: LegacyAccount };

export function EditProfileForm({ id, account }: EditProfileFormProps) {
  const { t } = useTranslation();
  const { form, code, photoChange } = useEditProfile(id, account);

  return (
    <View style={styles.screen}>
      <FormScroll style={styles.content}>
        <View style={styles.person}>
          <EditablePhoto address={form.values.photo} change={photoChange} />
          <Text accessibilityRole="header" style={styles.name}>
            {capitalizeEachWord(account.name ?? '')}
          </Text>
        </View>
        <HorizontalLine />
        <SubmitContext value={photoChange.uploading ? undefined : form.submit}>
          <TextField autoComplete="name" label={t('username')} maxLength={30} {...form.text('name')} />
          <EmailField label={t('email')} {...form.text('email')} />
        </SubmitContext>
        <FormError>{form.failure}</FormError>
        <RoundedButton
          label="UPDATE"
          onPress={form.submit}
          busy={form.busy}
          disabled={photoChange.uploading}
          style={styles.button}
        />
      </FormScroll>
      <EmailCodeSheet exchange={code} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 16, paddingBottom: 24, paddingHorizontal: 24 },
  person: { alignItems: 'center', gap: moderateScale(10) },
  name: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.logoText, textAlign: 'center' },
  button: { flexGrow: 0, marginTop: 8 },
});
