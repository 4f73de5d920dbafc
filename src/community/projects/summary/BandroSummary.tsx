import { useNavigation } from '@react-navigation/native';
import { useSession } from '@/core/session/useSession';
import { SummaryPage } from '../../summary/SummaryPage';
import { SummaryList } from './SummaryList';
import { useProjectSummary } from './useProjectSummary';

/** The projects of the own institute, with how far each has come. */
export function BandroSummary() {
  const navigation = useNavigation();
  const { mayAdd, ...projects } = useProjectSummary(useSession());

  return (
    <SummaryPage
      title="Project Summary"
      mayAdd={mayAdd}
      onView={() => navigation.navigate('BandroCategory', { murmo: true })}
    >
      <SummaryList {...projects} />
    </SummaryPage>
  );
}
