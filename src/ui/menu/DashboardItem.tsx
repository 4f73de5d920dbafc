import { useNavigation } from '@react-navigation/native';
import type { UserKind } from '@/core/constants';
import { capitalizeEachWord } from '@/core/text/capitalizeEachWord';
import { showAlert } from '../alert';
import { DashboardAccordion } from './DashboardAccordion';
import { type AccountMenuEntry, isGroup, rowTarget } from './entries';
import { MenuRow } from './MenuRow';

type DashboardItemProps = AccountMenuEntry & {
  /** Whose menu it is: the ids of the groups depend on it. */
  userType: UserKind;
  /** Called before a tap leads anywhere. */
  onItemTap?: () => void;
};

/** One entry of an account menu: a row, or a group that opens in place. */
export function DashboardItem({ userType, onItemTap, ...entry }: DashboardItemProps) {
  const navigation = useNavigation();
  const { id, icon, name, data } = entry;
  if (isGroup(id, userType)) {
    return <DashboardAccordion icon={icon} title={name} data={data} onItemTap={onItemTap} />;
  }

  const open = () => {
    onItemTap?.();
    const target = rowTarget(entry);
    if (target) navigation.dispatch(target);
    else showAlert('', userType === 'INSTITUTE' ? 'Coming soon!!!' : `${name} Coming soon!!!`);
  };

  return <MenuRow icon={icon} label={capitalizeEachWord(name)} mark="Next" onPress={open} />;
}
