import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/routes';
import { LegalPage } from './LegalPage';
import { termsOfUse } from './termsOfUse';

export function Terms() {
  const { params } = useRoute<RouteProp<RouteParams, 'Terms'>>();
  return <LegalPage title="Terms & conditions" from={params?.from} blocks={termsOfUse} />;
}
