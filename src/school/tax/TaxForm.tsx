import { ActivityIndicator, StyleSheet } from 'react-native';
import { capitalizeEachWord } from '@/core/text/capitalizeEachWord';
import { colors } from '@/core/theme';
import { SubmitContext } from '@/ui/form/submit';
import { TextField } from '@/ui/form/TextField';
import { RoundedButton } from '@/ui/RoundedButton';
import type { TaxInformation } from './api';
import { ProofField } from './ProofField';
import type { TaxFormState } from './useTaxForm';

type TaxFormProps = {
  /** As it is saved: its number and second address line are fixed. */
  record: TaxInformation | null;
  state: TaxFormState;
};

/** The fields of a school's tax information. */
export function TaxForm({ record, state }: TaxFormProps) {
  const { values, errors, edit, enterGst, entry, looking, proof, busy, submit } = state;

  return (
    <SubmitContext value={submit}>
      <TextField
        label="GST Number"
        required
        placeholder="Enter GST number"
        autoCapitalize="characters"
        autoCorrect={false}
        readOnly={Boolean(record?.gstNumber)}
        value={values.gstNumber}
        onChangeText={enterGst}
        error={errors.gstNumber}
        trailing={
          looking && <ActivityIndicator accessibilityLabel="Looking up" color={colors.OldPink} style={styles.looking} />
        }
      />
      <TextField label="PAN Number" readOnly placeholder="PAN number" value={entry.pan ?? ''} />
      <TextField
        label="Institution Address Line 1"
        readOnly
        placeholder="Your institution address line 1"
        value={entry.address ?? ''}
      />
      <TextField
        label="Institution Address Line 2"
        readOnly={Boolean(record?.addressLine2)}
        placeholder="Your institution address line 2"
        value={values.addressLine2}
        onChangeText={(addressLine2) => edit({ addressLine2 })}
      />
      <TextField label="Country" readOnly placeholder="Country" value={entry.country ?? ''} />
      <TextField label="State" readOnly placeholder="State " value={entry.state ?? ''} />
      {/* It is kept in small letters. */}
      <TextField label="City" readOnly placeholder="City " value={capitalizeEachWord(entry.city ?? '')} />
      <TextField
        label="DUNS Number"
        placeholder="Enter DUNS number"
        inputMode="numeric"
        value={values.dunsNumber}
        onChangeText={(dunsNumber) => edit({ dunsNumber })}
      />
      <ProofField
        attachment={values.attachment}
        error={errors.attachment}
        busy={proof.busy}
        onPick={proof.pick}
        onRemove={() => edit({ attachment: null })}
      />
      <RoundedButton
        label="UPDATE"
        busy={busy}
        disabled={!submit}
        onPress={() => submit?.()}
        style={!submit && styles.waiting}
      />
    </SubmitContext>
  );
}

const styles = StyleSheet.create({
  looking: { marginRight: 14 },
  waiting: { opacity: 0.5 },
});
