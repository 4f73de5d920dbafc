import { StyleSheet, View } from 'react-native';
import { reportPostOptions } from '@/core/constants';
import { FormDialog } from '@/ui/form/FormDialog';
import { FormError } from '@/ui/form/FormField';
import { Revealed } from '@/ui/form/FormScroll';
import { RadioChoice } from '@/ui/form/RadioChoice';
import { TextField } from '@/ui/form/TextField';
import { type ReportOptions, useReport } from './useReport';

type ReportDialogProps = ReportOptions & { visible: boolean; onClose: () => void };

const TITLE = 'Reason for reporting';

/** Reports a post or a forum. Closed by the back key, it keeps what was chosen. */
export function ReportDialog({ visible, onClose, ...options }: ReportDialogProps) {
  const { reason, choose, details, setDetails, failure, busy, ready, submit } = useReport(options);

  return (
    <FormDialog
      visible={visible}
      title={TITLE}
      submitLabel="Submit"
      onSubmit={submit}
      busy={busy}
      disabled={!ready}
      onCancel={() => {
        if (busy) return;
        choose(undefined);
        onClose();
      }}
      onDismiss={() => !busy && onClose()}
      inRow
      cancelFirst
    >
      <View role="radiogroup" aria-label={TITLE} style={styles.reasons}>
        {reportPostOptions.map(({ value, label }) => (
          <RadioChoice key={value} label={label} chosen={value === reason} onChoose={() => choose(value)} />
        ))}
      </View>
      {reason === 'OTHERS' && (
        <Revealed>
          <TextField placeholder="Write the details..." maxLength={80} value={details} onChangeText={setDetails} />
        </Revealed>
      )}
      <FormError>{failure}</FormError>
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  reasons: { gap: 4, width: '100%' },
});
