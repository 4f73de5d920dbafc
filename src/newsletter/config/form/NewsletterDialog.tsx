import { FormDialog } from '@/ui/form/FormDialog';
import { FormError } from '@/ui/form/FormField';
import { AnnouncementFields } from '../announcements/AnnouncementFields';
import type { NewsletterConfig } from '../records';
import type { Offers } from '../useOffers';
import { AudienceFields } from './AudienceFields';
import { BirthdayFields } from './BirthdayFields';
import { ScheduleFields } from './ScheduleFields';
import { useNewsletterForm } from './useNewsletterForm';

type NewsletterDialogProps = {
  visible: boolean;
  /** The one that is edited; null for a new one. */
  config: NewsletterConfig | null;
  offers: Offers;
  onSaved: () => Promise<unknown>;
  onCancel: () => void;
  /** The back key. */
  onDismiss: () => void;
};

/** Keeps what was entered while it is hidden. */
export function NewsletterDialog({ visible, config, offers, onSaved, onCancel, onDismiss }: NewsletterDialogProps) {
  const { instituteId, switches } = offers;
  const { form, announcements } = useNewsletterForm(config, instituteId, onSaved);
  const { busy } = form;
  const locked = config?.edit === false;
  const common = { form, config, locked, instituteId };

  return (
    <FormDialog
      visible={visible}
      title={config ? 'Edit Newsletter Configuration' : 'Set Up Newsletter Configuration'}
      submitLabel={config ? 'Update' : 'Continue'}
      onSubmit={form.submit}
      busy={busy}
      disabled={locked}
      // What is being sent cannot be taken back.
      onCancel={() => busy || onCancel()}
      onDismiss={() => busy || onDismiss()}
      inRow
    >
      <AudienceFields {...common} offers={offers} />
      <ScheduleFields {...common} />
      {switches.announcement && (
        <AnnouncementFields form={form} announcements={announcements} userId={instituteId} locked={locked} />
      )}
      {switches.birthdayWishes && <BirthdayFields {...common} />}
      <FormError>{form.failure}</FormError>
    </FormDialog>
  );
}
