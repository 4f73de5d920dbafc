import { useNavigation } from '@react-navigation/native';
import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { type Reload, showStored } from '@/ui/showStored';
import { NewsletterDialog } from './form/NewsletterDialog';
import { LayoutDialog } from './layout/LayoutDialog';
import type { useEditors } from './useEditors';
import type { Offers } from './useOffers';

type EditorsProps = {
  editors: ReturnType<typeof useEditors>;
  offers: Offers;
  /** Loads the newsletters again. */
  reload: Reload;
};

/** The dialogs over the list of newsletters. */
export function Editors({ editors, offers, reload }: EditorsProps) {
  const navigation = useNavigation();
  const { open, isBegun, edited, close, closeNew, closeEdited } = editors;

  return (
    <>
      {isBegun && (
        <NewsletterDialog
          visible={open === 'new'}
          config={null}
          offers={offers}
          onSaved={() => showStored(reload).then(closeNew)}
          onCancel={closeNew}
          onDismiss={close}
        />
      )}
      {edited && (
        <NewsletterDialog
          visible
          config={edited}
          offers={offers}
          onSaved={() => showStored(reload).then(closeEdited)}
          onCancel={closeEdited}
          onDismiss={closeEdited}
        />
      )}
      {open === 'layout' && <LayoutDialog instituteId={offers.instituteId} onClose={close} />}
      <ConfirmationModal
        visible={open === 'gate'}
        message="Please update your profile to proceed"
        noText="Later"
        onCancel={close}
        yesText="Update Now"
        onConfirm={() => {
          close();
          navigation.navigate('InstitudeProfileEdit');
        }}
      />
    </>
  );
}
