import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { BottomSheet } from '@/ui/BottomSheet';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type PickSheetProps = { visible: boolean; onImage: () => void; onDocument: () => void; onClose: () => void };

/** Asks which kind of file is to be picked. */
export const PickSheet = ({ visible, onImage, onDocument, onClose }: PickSheetProps) => (
  <BottomSheet visible={visible} title="Upload" height={moderateScale(150)} onClose={onClose}>
    <View style={styles.kinds}>
      <Kind glyph="Image" label="Image" onPress={onImage} />
      <Kind glyph="Doc" label="Document" onPress={onDocument} />
    </View>
  </BottomSheet>
);

type KindProps = { glyph: GlyphName; label: string; onPress: () => void };

const Kind = ({ glyph, label, onPress }: KindProps) => (
  <Touchable onPress={onPress} style={styles.kind}>
    <AppIcon name={glyph} size={moderateScale(28)} color={colors.OldPink} />
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', gap: 16, paddingHorizontal: moderateScale(20) },
  kind: {
    alignItems: 'center',
    backgroundColor: colors.lavenderGray,
    borderRadius: 12,
    flex: 1,
    gap: 6,
    justifyContent: 'center',
    minHeight: moderateScale(80),
  },
  label: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
});
