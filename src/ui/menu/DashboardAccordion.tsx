import { useNavigation } from '@react-navigation/native';
import { useLoad } from '@/core/api/useLoad';
import { auth_service } from '@/core/session';
import { getCommeteMember } from '@/core/session/posting';
import { capitalizeEachWord } from '@/core/text/capitalizeEachWord';
import { showAlert } from '../alert';
import type { GlyphName } from '../icons/AppIcon';
import { type AccountMenuEntry, groupEntryTarget } from './entries';
import { MenuGroup } from './MenuGroup';
import { MenuGroupEntry } from './MenuGroupEntry';

type DashboardAccordionProps = {
  icon?: GlyphName;
  title: string;
  data?: readonly AccountMenuEntry[];
  /** Called before a tap on an entry leads anywhere. */
  onItemTap?: () => void;
};

/** Only students can be kept out; any membership counts, also one that is switched off. */
async function isCommitteeMember() {
  const user = await auth_service.getUserDetails();
  if (user?.type !== 'CANDIDATE') return true;
  const reply = await getCommeteMember({ userId: user.userId, instituteId: user.instituteId });
  return reply?.statusCode === 200 && Boolean(reply.body?.status);
}

/** A group of an account menu. */
export function DashboardAccordion({ icon, title, data = [], onItemTap }: DashboardAccordionProps) {
  const navigation = useNavigation();
  const membership = useLoad(['committeeMember'], isCommitteeMember, {
    enabled: data.some(({ path }) => path === 'GlobalForum'),
  });

  const open = (entry: AccountMenuEntry) => {
    onItemTap?.();
    const target = groupEntryTarget(entry, membership.data ?? false);
    if (target) navigation.dispatch(target);
    else showAlert('', `${entry.name} Coming soon!!!`);
  };

  return (
    <MenuGroup icon={icon} title={capitalizeEachWord(title)}>
      {data.map((entry) => (
        <MenuGroupEntry key={entry.id} label={capitalizeEachWord(entry.name)} onPress={() => open(entry)} />
      ))}
    </MenuGroup>
  );
}
