import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import { isSame } from '@/core/isSame';
import { hasFields } from '@/core/session';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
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

/** `record` is what is saved, `reload` loads it again. */
export function useTaxForm(record: TaxInformation | null, userId: string, reload: () => Promise<unknown>) {
  /** What the backend has, as far as the form knows. */
  const [stored, setStored] = useState(() => taxValues(record));
  const saved = useRef(false);
  const [answer, setAnswer] = useState<string>();

  const form = useForm({
    empty: taxValues(record),
    // Only the registry can tell.
    errorsOf: (): Partial<ReturnType<typeof taxErrors>> => ({}),
    send: async (values) => {
      const entry = values.gstNumber ? await checkGst(values.gstNumber) : null;
      const errors = taxErrors(values, entry);
      if (!entry || errors.attachment) return { errors };
      const message = await keepTaxInformation(taxRequest(values, entry, userId), !saved.current && !hasFields(record));
      saved.current = true;
      setStored(values);
      await reload();
      return { message };
    },
    onSent: ({ errors, message = '' }) => {
      if (errors) form.setErrors(errors);
      else setAnswer(message);
    },
    onFailure: setAnswer,
    errorTime: 3000,
  });
  const edit: (part: Partial<TaxValues>) => void = form.change;

  const isUnsaved = !isSame(stored, form.values);
  useUnsavedWork(isUnsaved);

  const takeOver = useEffectEvent((loaded: TaxValues) => {
    if (!isUnsaved) edit(loaded);
    setStored(loaded);
  });
  useEffect(() => {
    if (record) takeOver(taxValues(record));
  }, [record]);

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
