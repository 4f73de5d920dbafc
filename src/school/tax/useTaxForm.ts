import { useEffect, useRef, useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import { hasFields } from '@/core/session';
import { useForm } from '@/ui/form/useForm';
import { getUserGstInformationData, keepTaxInformation, type TaxInformation } from './api';
import { GST_LENGTH, GST_NOT_CHECKED, shownEntry, type TaxValues, taxErrors, taxRequest, taxValues } from './rules';
import { useGstEntry } from './useGstEntry';
import { useProofUpload } from './useProofUpload';

export type TaxFormState = ReturnType<typeof useTaxForm>;

/** A registry that does not answer does not say that the number is wrong. */
const checkGst = (gstNumber: string) =>
  getUserGstInformationData(gstNumber).catch(() => {
    throw new Refusal(GST_NOT_CHECKED);
  });

type Answer = { type: 'success' | 'error'; message: string };

/** `record` is what is saved, `reload` loads it again. */
export function useTaxForm(record: TaxInformation | null, userId: string, reload: () => Promise<unknown>) {
  /** How often something was entered that is not saved yet: a record that is loaded again must not take it away. */
  const unsaved = useRef(0);
  const saved = useRef(false);
  const [answer, setAnswer] = useState<Answer>();

  const form = useForm({
    empty: taxValues(record),
    // Only the registry can tell.
    errorsOf: (): Partial<ReturnType<typeof taxErrors>> => ({}),
    send: async (values) => {
      const sent = unsaved.current;
      const entry = values.gstNumber ? await checkGst(values.gstNumber) : null;
      const errors = taxErrors(values, entry);
      if (!entry || errors.attachment) return { errors };
      const message = await keepTaxInformation(taxRequest(values, entry, userId), !saved.current && !hasFields(record));
      saved.current = true;
      unsaved.current -= sent;
      await reload();
      return { message };
    },
    onSent: ({ errors, message = '' }) => {
      if (errors) form.setErrors(errors);
      else setAnswer({ type: 'success', message });
    },
    onFailure: (message) => setAnswer({ type: 'error', message }),
    errorTime: 3000,
  });
  const { change } = form;

  useEffect(() => {
    if (record && unsaved.current === 0) change(taxValues(record));
  }, [record, change]);

  const edit = (part: Partial<TaxValues>) => {
    unsaved.current += 1;
    change(part);
  };

  const enterGst = (text: string) => {
    edit({ gstNumber: text.trim().toUpperCase().slice(0, GST_LENGTH) });
    // It was about another number.
    if (form.errors.gstNumber) form.setErrors({ ...form.errors, gstNumber: '' });
  };

  const { gstNumber } = form.values;
  const gst = useGstEntry(gstNumber);
  const proof = useProofUpload({
    userId,
    onUploaded: (attachment) => {
      edit({ attachment });
      form.setErrors({});
    },
    onError: (reason) => form.setErrors({ attachment: reason }),
  });

  return {
    values: form.values,
    errors: { ...form.errors, gstNumber: form.errors.gstNumber || gst.error },
    edit,
    enterGst,
    /** What the registry gives; nobody types it. */
    entry: shownEntry(gstNumber, gst.answer, record),
    looking: gst.looking,
    proof,
    busy: form.busy,
    submit: proof.busy ? undefined : form.submit,
    answer,
    closeAnswer: () => setAnswer(undefined),
  };
}
