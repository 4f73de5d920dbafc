import { type ReactNode, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import type { GlyphName } from '../icons/AppIcon';
import { MenuRow } from './MenuRow';
import { menuLook } from './menuLook';

type MenuGroupProps = {
  icon?: GlyphName;
  title: string;
  /** Drawn while the group is open. */
  children: ReactNode;
};

/** A menu's row that opens to further ones, in place. */
export function MenuGroup({ icon, title, children }: MenuGroupProps) {
  const [open, setOpen] = useState(false);

  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(!open);
  };

  return (
    <View>
      <MenuRow icon={icon} label={title} mark={open ? 'Up' : 'Down'} onPress={toggle} />
      {open && (
        <View
          style={[
            styles.entries,
            menuLook.end,
            { paddingLeft: icon ? menuLook.iconSize + menuLook.gap : moderateScale(12) },
          ]}
        >
          {children}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  entries: { paddingBottom: 8 },
});
