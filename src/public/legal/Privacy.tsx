import { useParams } from '@/core/navigation/useParams';
import { EmailOffer } from './EmailOffer';
import { LegalPage } from './LegalPage';
import { privacyPolicy } from './privacyPolicy';

export function Privacy() {
  const { from } = useParams('Privacy');
  return (
    <LegalPage title="Privacy Policy" from={from} blocks={privacyPolicy}>
      {from === 'Community' && <EmailOffer />}
    </LegalPage>
  );
}
