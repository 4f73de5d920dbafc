import { useEffect, useState } from 'react';
import { MenuPlace } from '@/ui/menu/MenuPlace';
import { fetchProfileItems, infoMenu } from './fetchProfileItems';
import { ProfileAccordion } from './ProfileAccordion';

/** Everything about the company, its solutions and help. A group that has categories opens once they have arrived. */
export function InfoMenu() {
  const [groups, setGroups] = useState(infoMenu);

  useEffect(() => {
    fetchProfileItems().then(setGroups);
  }, []);

  return groups.map((group) =>
    group.incomplete ? <MenuPlace key={group.id} loading /> : <ProfileAccordion key={group.id} group={group} />,
  );
}
