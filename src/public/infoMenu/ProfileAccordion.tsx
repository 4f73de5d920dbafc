import { useNavigation } from '@react-navigation/native';
import { auth_service } from '@/core/session';
import { openAddress } from '@/device/openAddress';
import { showAlert } from '@/ui/alert';
import { MenuGroup } from '@/ui/menu/MenuGroup';
import { MenuGroupEntry } from '@/ui/menu/MenuGroupEntry';
import { MenuGroupHeading } from '@/ui/menu/MenuGroupHeading';
import { MenuRow } from '@/ui/menu/MenuRow';
import type { InfoMenuEntry, InfoMenuGroup } from './fetchProfileItems';
import { entryTarget, isHeading, isPlainHeading } from './rules';

type ProfileAccordionProps = { group: InfoMenuGroup };

/** One group of the information menu: opens in place, or is itself a link. */
export function ProfileAccordion({ group }: ProfileAccordionProps) {
  const navigation = useNavigation();
  const { title, data, path, webUrl } = group;

  const openLink = async () => {
    if (path) navigation.navigate(path, { from: 'entryScreen' });
    else if (!webUrl) showAlert('', `${title} Coming soon!!!`);
    else if (!(await openAddress(webUrl))) showAlert('', 'The page could not be opened.');
  };

  const openEntry = async (entry: InfoMenuEntry) => {
    const target = entryTarget(entry, await auth_service.isAuthenticated().catch(() => false));
    if (target) navigation.dispatch(target);
    else showAlert('', `${entry.name} Coming soon!!!`);
  };

  if (data.length === 0) return <MenuRow label={title} mark="Next" onPress={openLink} />;

  return (
    <MenuGroup title={title}>
      {data.map((entry) => {
        const key = `${entry.id} ${entry.name}`;
        if (isPlainHeading(entry)) return <MenuGroupHeading key={key} label={entry.name} />;
        return (
          <MenuGroupEntry key={key} heading={isHeading(entry)} label={entry.name} onPress={() => openEntry(entry)} />
        );
      })}
    </MenuGroup>
  );
}
