import { useEffect, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { isSame } from '@/core/isSame';
import { showAlert } from '@/ui/alert/showAlert';
import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { getDefaultTemplate, postTemplate } from './api';
import { type NewsletterTemplate, templateErrors, templateOf } from './template';

const ERROR_TIME = 2000;

type TemplateErrors = Partial<Record<keyof NewsletterTemplate, string>>;

/** The stored layout, asked for at each opening, and what is changed of it. */
export function useLayoutForm(instituteId: string, onClose: () => void) {
  const [openedAt] = useState(Date.now);
  const stored = useLoad(['newsletter layout', instituteId, openedAt], () => getDefaultTemplate(instituteId));
  const { data } = stored;

  const form = useForm({
    empty: templateOf(null),
    errorsOf: (values): TemplateErrors => templateErrors(values),
    send: (values) => postTemplate({ ...values, instituteId }),
    onSent: onClose,
    onFailure: (reason) => showAlert('', reason),
    errorTime: ERROR_TIME,
  });
  const { change } = form;

  useEffect(() => {
    if (data !== undefined) change(templateOf(data));
  }, [data, change]);
  useUnsavedWork(data !== undefined && !isSame(templateOf(data), form.values), { onClose });

  return { form, isLoaded: data !== undefined, failed: stored.failed, reload: stored.reload };
}
