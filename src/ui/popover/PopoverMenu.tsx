import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, type View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { HorizontalLine } from '../HorizontalLine';
import { AppIcon, type GlyphName } from '../icons/AppIcon';
import { Touchable } from '../Touchable';
import { Popover } from './Popover';

export type MenuAction = {
  label: string;
  icon?: GlyphName;
  onPress: () => void;
  /** Draws a line below it. */
  ruled?: boolean;
};

type PopoverMenuProps = {
  label: string;
  actions: MenuAction[];
  /** The control that opens the menu. */
  trigger: (control: { ref: RefObject<View | null>; open: () => void; expanded: boolean }) => ReactNode;
};

/** A menu beside the control that opens it. It closes before it does what was chosen. */
export function PopoverMenu({ label, actions, trigger }: PopoverMenuProps) {
  const anchor = useRef<View>(null);
  const [open, setOpen] = useState(false);
  const chosen = useRef<() => void>(undefined);

  // Only once it has closed: what opens another screen stops the list in which the menu stands.
  useEffect(() => {
    if (open) return;
    const act = chosen.current;
    chosen.current = undefined;
    act?.();
  }, [open]);

  return (
    <>
      {trigger({ ref: anchor, open: () => setOpen(true), expanded: open })}
      {open && (
        <Popover visible label={label} anchor={anchor} onClose={() => setOpen(false)}>
          {actions.map(({ label: name, icon, onPress, ruled }) => (
            <MenuEntry
              key={name}
              label={name}
              icon={icon}
              ruled={ruled}
              onPress={() => {
                chosen.current = onPress;
                setOpen(false);
              }}
            />
          ))}
        </Popover>
      )}
    </>
  );
}

const MenuEntry = ({ label, icon, onPress, ruled }: MenuAction) => (
  <>
    <Touchable onPress={onPress} style={styles.entry}>
      {icon && <AppIcon name={icon} size={16} color={colors.OldPink} />}
      <Text style={styles.label}>{label}</Text>
    </Touchable>
    {ruled && <HorizontalLine />}
  </>
);

const styles = StyleSheet.create({
  entry: { alignItems: 'center', flexDirection: 'row', gap: 12, minHeight: 44, minWidth: 140, paddingHorizontal: 10 },
  label: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
});
