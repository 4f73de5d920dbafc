import { type StyleProp, Text, type TextStyle } from 'react-native';
import { colors } from '@/core/theme';
import glyphCodes from './glyphs.json';

export type GlyphName = keyof typeof glyphCodes;

const codes: Partial<Record<string, number>> = glyphCodes;

type AppIconProps = {
  /** A glyph of the icon font; names that come from the backend may be unknown and draw an empty place. */
  name: GlyphName | (string & {});
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
};

/** Draws a glyph of the app's icon font. Decorative: the control around it carries the name. */
export function AppIcon({ name, size = 12, color = colors.primaryBlack, style }: AppIconProps) {
  const code = codes[name];
  return (
    <Text
      accessible={false}
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      style={[{ fontFamily: 'zentrovia', fontSize: size, lineHeight: size, width: size, color }, style]}
    >
      {code === undefined ? '' : String.fromCharCode(code)}
    </Text>
  );
}
