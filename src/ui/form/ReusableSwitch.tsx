import { Switch } from 'react-native';
import { colors } from '@/core/theme';
import { useOwnChange } from './useOwnChange';

type ReusableSwitchProps = {
  /** What a screen reader calls it. */
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  /** Of the track. */
  onColor?: string;
  offColor?: string;
};

/** A browser's switch takes this colour in place of the other while it is on; the toolkit's types lack it. */
const browserLook = { activeThumbColor: colors.primaryWhite };

export function ReusableSwitch({
  label,
  value,
  onValueChange,
  disabled,
  onColor = colors.secondaryBlue,
  offColor = colors.lowGrey,
}: ReusableSwitchProps) {
  const [isOn, change] = useOwnChange(value, onValueChange);
  return (
    <Switch
      accessibilityLabel={label}
      value={isOn}
      disabled={disabled}
      onValueChange={change}
      trackColor={{ false: offColor, true: onColor }}
      thumbColor={isOn ? colors.primaryWhite : '#f4f3f4'}
      {...browserLook}
    />
  );
}
