import { ReusableSwitch } from '@/ui/form/ReusableSwitch';
import { useSwitched } from '@/ui/form/useSwitched';

type SwitchItemProps = {
  itemId: string;
  initialValue: boolean;
  onToggle: (itemId: string, on: boolean) => Promise<unknown>;
  /** Shows off. */
  disable: boolean;
};

/** Starts a newsletter, or stops it; goes back when that failed. */
export function SwitchItem({ itemId, initialValue, onToggle, disable }: SwitchItemProps) {
  const { on, change } = useSwitched(`newsletter ${itemId}`, initialValue, (value) => onToggle(itemId, value));
  return (
    <ReusableSwitch
      label="Active"
      value={on && !disable}
      disabled={disable}
      onValueChange={change}
      onColor="#4EC4D3"
      offColor="#ccc"
    />
  );
}
