import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/routes';
import { EmailOffer } from './EmailOffer';
import { LegalPage } from './LegalPage';
import { privacyPolicy } from './privacyPolicy';

export function Privacy() {
  const { params } = useRoute<RouteProp<RouteParams, 'Privacy'>>();
  return (
    <LegalPage title="Privacy Policy" from={params?.from} blocks={privacyPolicy}>
      {params?.from === 'Community' && <EmailOffer />}
    </LegalPage>
  );
}
