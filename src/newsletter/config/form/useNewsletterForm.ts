import { useForm } from '@/ui/form/useForm';
import { useUnsavedWork } from '@/ui/leaving/useUnsavedWork';
import { useAnnouncements } from '../announcements/useAnnouncements';
import { createAssembly, editAssembly } from '../api';
import type { NewsletterConfig } from '../records';
import { errorsOf } from './errorsOf';
import { toRequest } from './toRequest';
import { newValues, valuesOf } from './values';

export type NewsletterForm = ReturnType<typeof useNewsletterForm>['form'];

/** The form of a new newsletter, or of one that is stored. `onSaved` follows also if the user has left. */
export function useNewsletterForm(
  config: NewsletterConfig | null,
  instituteId: string,
  onSaved: () => Promise<unknown>,
) {
  const form = useForm({
    empty: config ? valuesOf(config) : newValues(),
    errorsOf: (values) => ({
      ...errorsOf(values),
      // It would be lost without a word.
      ...(values.announcement &&
        announcements.isBegun && { announcements: 'Please add the announcement first, or cancel it' }),
    }),
    send: async (values) => {
      const request = toRequest(values, instituteId);
      await (config ? editAssembly({ ...request, id: config.id }) : createAssembly(request));
      await onSaved();
    },
    onSent: () => {},
  });
  const announcements = useAnnouncements(form.values.announcements, (changed) =>
    form.change({ announcements: changed }),
  );
  useUnsavedWork(form.isChanged || announcements.isBegun);
  return { form, announcements };
}
