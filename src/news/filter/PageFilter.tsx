/*
 * Puts a round button on a page and, behind it, a panel where the reader ticks options to narrow
 * that page's list. The ticks and the loading state come from the caller; only the open flag lives
 * here. Apply runs through ticks.apply, which hands over the ticked titles or sets a hint, and the
 * panel closes only in the first case.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, isLargeScreen, moderateScale, size } from '@/core/theme';
import { FormError } from '@/ui/form/FormField';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';
import { OptionList } from './OptionList';
import type { Ticks } from './useTicks';

type PageFilterProps = {
  title: string;
  help: string;
  /**
   * Owned by the caller, so the ticks outlive the panel: closing it does not change them.
   */
  ticks: Ticks;
  /** The options are being asked for; the button waits, since they may change the list. */
  loading: boolean;
  onRetry: () => void;
  /**
   * Receives at least one title, since ticks.apply does not pass on an empty choice.
   */
  onApply: (titles: string[]) => void;
};

/** A button and its panel that narrow the list of one page; the reader's saved filter stays as it is. */
export function PageFilter({ title, help, ticks, loading, onRetry, onApply }: PageFilterProps) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  // Handed to ticks.apply rather than called directly. With no ticks it is not run, so the panel
  // stays open and the hint can be read there.
  const apply = (titles: string[]) => {
    onApply(titles);
    close();
  };

  // The loading flag disables only the button. A panel that is already open stays open during a
  // reload, and its list decides what to show.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        disabled={loading}
        hitSlop={8}
        onPress={() => setOpen(true)}
        style={({ pressed }) => [styles.button, (pressed || loading) && styles.faint]}
      >
        <AppIcon name="Filters_Fill" size={moderateScale(isLargeScreen ? 11 : 15)} color={colors.OldPink} />
      </Pressable>
      <Overlay visible={open} label={title} animation="slide">
        <View style={styles.panel}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.help}>{help}</Text>
          <OptionList ticks={ticks} loading={loading} onRetry={onRetry} />
          <FormError>{ticks.hint}</FormError>
          <View style={styles.buttons}>
            <RoundedButton label="Apply" onPress={() => ticks.apply(apply)} />
            <RoundedButton label="Cancel" onPress={close} outlined />
          </View>
        </View>
      </Overlay>
    </>
  );
}

/**
 * Height, width and the halved corner radius share this value, which keeps the button a circle at
 * any scale.
 */
const DIAMETER = moderateScale(30);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderRadius: DIAMETER / 2,
    boxShadow: '0 1px 5px #00000040',
    height: DIAMETER,
    justifyContent: 'center',
    margin: moderateScale(5),
    width: DIAMETER,
  },
  faint: { opacity: 0.5 },
  panel: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 20,
    gap: 8,
    height: moderateScale(isLargeScreen ? 350 : 500),
    maxHeight: '85%',
    padding: moderateScale(20),
    width: isLargeScreen ? '70%' : '88%',
  },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header, textAlign: 'center' },
  help: { color: colors.primaryGrey, fontFamily: fonts.regular, fontSize: size.mediumText, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 16 },
});
