import { Switch } from 'react-native';
import { colors } from '@/core/theme';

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

export const ReusableSwitch = ({
  label,
  value,
  onValueChange,
  disabled,
  onColor = colors.secondaryBlue,
  offColor = colors.lowGrey,
}: ReusableSwitchProps) => (
  <Switch
    accessibilityLabel={label}
    value={value}
    disabled={disabled}
    onValueChange={onValueChange}
    trackColor={{ false: offColor, true: onColor }}
    thumbColor={value ? colors.primaryWhite : '#f4f3f4'}
    {...browserLook}
  />
);
