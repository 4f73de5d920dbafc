/*
 * Draws the top of a sample screen: a back button on the left, an optional title, and an icon in a
 * dark disc on the right. The background fades from the given colour to white.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { BACK_BUTTON_SIZE } from '@/ui/BackButton';
import { gradient } from '@/ui/gradient';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { RoundButton } from '@/ui/RoundButton';

type SampleHeaderProps = {
  /**
   * Without it no text is drawn, and the button and the disc still keep to the two edges.
   */
  title?: string;
  /** At the top of the gradient. */
  color?: string;
  /**
   * The icon is plain decoration: it sits in a `View` and has no press handler.
   */
  glyph?: GlyphName;
};

/** The top of a sample screen; only its back button acts. */
export function SampleHeader({ title, color = colors.primaryWhite, glyph = 'Share_Fill' }: SampleHeaderProps) {
  // The back button uses the navigation of whichever screen shows the header, so no handler has to
  // be passed in.
  const navigation = useNavigation();

  return (
    <View style={[styles.header, gradient(`linear-gradient(${color}, ${colors.primaryWhite})`)]}>
      <RoundButton glyph="Previous" label="Back" onPress={navigation.goBack} />
      {title && (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      <View style={styles.disc}>
        <AppIcon name={glyph} size={18} color={colors.primaryWhite} />
      </View>
    </View>
  );
}

/**
 * The disc takes its height, width and radius from `BACK_BUTTON_SIZE`, so it stays round if that
 * size changes.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.logoText },
  disc: {
    alignItems: 'center',
    backgroundColor: '#00000080',
    borderRadius: BACK_BUTTON_SIZE / 2,
    height: BACK_BUTTON_SIZE,
    justifyContent: 'center',
    width: BACK_BUTTON_SIZE,
  },
});
