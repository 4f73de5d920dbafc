import { type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isTablet, moderateScale } from '@/core/theme';
import { EdgeTab } from '@/ui/panel/EdgeTab';
import { SidePanel } from '@/ui/panel/SidePanel';
import { type SectionOf, useSections } from './useSections';

type PanelFrameProps = {
  /** What a screen reader calls it. */
  label: string;
  /** Comes before it is opened. */
  onOpen?: () => void;
  /** Of the tab on the screen's edge that opens it. */
  openerStyle?: StyleProp<ViewStyle>;
  /** Of the tab that closes it. */
  closerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** `section` folds a part of it by its title; `close` comes before what leads away. */
  children: (panel: { section: SectionOf; close: () => void }) => ReactNode;
};

/** A panel at the left edge of a community screen, with the tab that opens it. */
export function PanelFrame({ label, onOpen, openerStyle, closerStyle, style, children }: PanelFrameProps) {
  const [open, setOpen] = useState(false);
  const section = useSections();
  const close = () => setOpen(false);

  return (
    <>
      <EdgeTab
        opens
        label={`Open the ${label} panel`}
        onPress={() => {
          onOpen?.();
          setOpen(true);
        }}
        style={[styles.opener, openerStyle]}
      />
      <SidePanel
        open={open}
        label={label}
        closeLabel={`Close the ${label} panel`}
        onClose={close}
        style={style}
        tabStyle={closerStyle}
      >
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {children({ section, close })}
        </ScrollView>
      </SidePanel>
    </>
  );
}

const styles = StyleSheet.create({
  opener: { height: moderateScale(isTablet ? 50 : 100), left: 0, top: 0, width: moderateScale(20) },
  content: { paddingBottom: 30, paddingHorizontal: 16, paddingTop: moderateScale(isTablet ? 20 : 80) },
});
