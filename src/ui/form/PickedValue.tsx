import { StyleSheet, Text, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { AppIcon, type GlyphName } from '../icons/AppIcon';
import { fieldBox, fieldText } from './FormField';

type PickedValueProps = { text: string; placeholder: string; glyph: GlyphName; locked?: boolean };

/** What a day or a time was chosen, in a `pickedBox`. */
export const PickedValue = ({ text, placeholder, glyph, locked }: PickedValueProps) => (
  <>
    <Text style={[styles.text, !text && styles.placeholder]}>{text || placeholder}</Text>
    <PickerCap glyph={glyph} locked={locked} />
  </>
);

/** The picture at the end of the box. */
export const PickerCap = ({ glyph, locked = false }: Pick<PickedValueProps, 'glyph' | 'locked'>) => (
  <View style={[styles.cap, locked && styles.lockedCap]}>
    <AppIcon name={glyph} size={18} color={colors.primaryWhite} />
  </View>
);

export const pickedBox = { ...fieldBox, alignItems: 'center', flexDirection: 'row', overflow: 'hidden' } as const;

const styles = StyleSheet.create({
  text: { ...fieldText, flex: 1, paddingHorizontal: 16 },
  placeholder: { color: colors.dimGray },
  cap: {
    alignItems: 'center',
    alignSelf: 'stretch',
    backgroundColor: colors.OldPink,
    justifyContent: 'center',
    width: moderateScale(48),
  },
  lockedCap: { backgroundColor: colors.silver },
});
