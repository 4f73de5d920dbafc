import { useState } from 'react';
import { ContactChangeDialogs } from '@/ui/contact/ContactChangeDialogs';
import { DialCodeSheet } from '@/ui/contact/DialCodeSheet';
import { PhoneRow } from '@/ui/contact/PhoneRow';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { notLoaded } from '@/ui/form/notLoaded';
import { TextField } from '@/ui/form/TextField';
import { RegionFields } from '@/ui/regions/RegionFields';
import { useBoards } from '@/ui/regions/useRegions';
import { type InstituteProfile, sessionChoices } from './rules';
import type { InstitudeFormState } from './useInstitudeForm';

type InstitudeProfileFromProps = {
  /** As it was loaded: what it has of the academic session and the board is fixed. */
  profile: InstituteProfile;
  state: InstitudeFormState;
  /** Somebody else's account shows the profile: its contact and address are locked. */
  switched: boolean;
};

/** The fields of a school's profile. */
export function InstitudeProfileFrom({ profile, state, switched }: InstitudeProfileFromProps) {
  const { form, phone, edit, chooseDialCode } = state;
  const { values, errors } = form;
  const [choosingCode, setChoosingCode] = useState(false);
  const boards = useBoards();
  const { id: boardId = '', shortName } = profile.board ?? {};
  const ownBoard = shortName ? { value: boardId, label: shortName } : null;

  return (
    <>
      <ChoiceField
        label="Academic Session"
        required
        placeholder="Select your academic session"
        choices={sessionChoices}
        selected={sessionChoices.find(({ value }) => value === values.academicSession) ?? null}
        error={errors.academicSession}
        locked={Boolean(profile.academicSession)}
        onSelect={({ value }) => edit({ academicSession: value })}
      />
      <ChoiceField
        label="Board Name"
        required
        placeholder="Select board"
        choices={boards.choices}
        notice={notLoaded(boards)}
        selected={ownBoard ?? boards.choices?.find(({ value }) => value === values.boardId) ?? null}
        error={errors.boardId}
        locked={ownBoard !== null}
        onSelect={({ value }) => edit({ boardId: value })}
      />
      <TextField
        label="Institution Name"
        required
        readOnly
        placeholder="Enter institution name"
        value={values.name}
        error={errors.name}
      />
      <PhoneRow
        number={values.mobile}
        flag={values.flag}
        phoneCode={String(profile.countryCode ?? '')}
        error={errors.mobile}
        onPressCode={switched ? undefined : () => setChoosingCode(true)}
        onEdit={switched ? undefined : phone.open}
      />
      <TextField
        label="Email"
        required
        readOnly
        placeholder="Enter institution email"
        value={values.email}
        error={errors.email}
      />
      <TextField
        label="Institution Address Line 1"
        required
        readOnly={switched}
        placeholder="Enter address line 1"
        value={values.addressLine1}
        onChangeText={(addressLine1) => edit({ addressLine1 })}
        error={errors.addressLine1}
      />
      <TextField
        label="Institution Address Line 2"
        readOnly={switched}
        placeholder="Enter address line 2"
        value={values.addressLine2}
        onChangeText={(addressLine2) => edit({ addressLine2 })}
      />
      <RegionFields region={values} onChange={edit} errors={errors} locked={switched} />

      <DialCodeSheet
        visible={choosingCode}
        searchPlaceholder="Search country"
        onSelect={chooseDialCode}
        onClose={() => setChoosingCode(false)}
      />
      <ContactChangeDialogs change={phone} />
    </>
  );
}
