import { useState } from 'react';
import { ContactChangeDialogs } from '@/ui/contact/ContactChangeDialogs';
import { ContactField } from '@/ui/contact/ContactField';
import { DialCodeSheet } from '@/ui/contact/DialCodeSheet';
import { PhoneRow } from '@/ui/contact/PhoneRow';
import { DateField } from '@/ui/form/DateField';
import { nameLetters } from '@/ui/form/formRules';
import { NameField } from '@/ui/form/NameField';
import { SubmitContext } from '@/ui/form/submit';
import { TextField } from '@/ui/form/TextField';
import { UpdateButton } from '@/ui/form/UpdateButton';
import { RegionFields } from '@/ui/regions/RegionFields';
import { birthdays } from './rules';
import type { IndividualProfileEditor } from './useIndividualProfile';

export function IndividualProfileFrom({ editor }: { editor: IndividualProfileEditor }) {
  const { profile, form, edit, email, phone, modified, photo } = editor;
  const { values, errors, submit } = form;
  const [choosingCode, setChoosingCode] = useState(false);

  return (
    <SubmitContext value={modified && !photo.uploading ? submit : undefined}>
      <TextField
        readOnly
        required
        label="Zentrovia ID"
        placeholder="Enter zentrovia Id"
        value={profile?.zentRoviaId ?? ''}
      />
      <NameField
        required
        clean={nameLetters}
        autoComplete="given-name"
        label="First Name"
        placeholder="Enter first name"
        value={values.firstName}
        onChangeText={(text) => edit({ firstName: text })}
        error={errors.firstName}
      />
      <NameField
        required
        clean={nameLetters}
        autoComplete="family-name"
        label="Last Name"
        placeholder="Enter last name"
        value={values.lastName}
        onChangeText={(text) => edit({ lastName: text })}
        error={errors.lastName}
      />
      <ContactField label="Email" placeholder="Enter your email" value={values.email} onEdit={email.open} />
      <PhoneRow
        placeholder="Enter your phone number"
        number={values.mobile}
        flag={values.flag}
        // Goes on showing the saved code until another one is saved.
        phoneCode={String(profile?.countryCode ?? '')}
        error={errors.mobile}
        onPressCode={() => setChoosingCode(true)}
        onEdit={phone.open}
      />
      <RegionFields region={values} onChange={edit} errors={errors} />
      <DateField
        label="Date of Birth"
        placeholder="Date of Birth"
        day={values.birthday}
        {...birthdays()}
        error={errors.birthday}
        onChange={(birthday) => edit({ birthday })}
      />
      <UpdateButton modified={modified} busy={photo.uploading} onPress={submit} />
      <DialCodeSheet
        visible={choosingCode}
        searchPlaceholder="Search country..."
        onSelect={({ phone_code, flag }) => edit({ countryCode: phone_code, flag })}
        onClose={() => setChoosingCode(false)}
      />
      <ContactChangeDialogs change={email} />
      <ContactChangeDialogs change={phone} />
    </SubmitContext>
  );
}
