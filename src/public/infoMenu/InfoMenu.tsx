import { useEffect, useState } from 'react';
import { fetchProfileItems, type InfoMenuGroup } from './fetchProfileItems';
import { ProfileAccordion } from './ProfileAccordion';

/** Everything about the company, its solutions and help; empty until the menu has arrived. */
export function InfoMenu() {
  const [groups, setGroups] = useState<InfoMenuGroup[]>([]);

  useEffect(() => {
    fetchProfileItems().then(setGroups);
  }, []);

  return groups.map((group) => <ProfileAccordion key={group.id} group={group} />);
}
