import { useNavigation } from '@react-navigation/native';
import { useParams } from '@/core/navigation/useParams';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { WebOnly } from '@/ui/WebOnly';
import { webAppAddress } from './rules';

/** Stands in for a page that only the web app has. */
export function OpenFromWeb() {
  const navigation = useNavigation();
  const { title = '' } = useParams('OpenFromWeb');

  return (
    <ScreenWithPadding>
      <ProfileHeader title={title} goBack={navigation.goBack} />
      <WebOnly url={webAppAddress(title)} />
    </ScreenWithPadding>
  );
}
