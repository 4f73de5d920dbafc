import { useParams } from '@/core/navigation/useParams';
import { LegalPage } from './LegalPage';
import { termsOfUse } from './termsOfUse';

export function Terms() {
  const { from } = useParams('Terms');
  return <LegalPage title="Terms & conditions" from={from} blocks={termsOfUse} />;
}
