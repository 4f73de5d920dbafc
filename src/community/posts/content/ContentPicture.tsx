import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';

type ContentPictureProps = {
  address: string | undefined;
  /** Shown whole, in place of filling the frame. */
  whole?: boolean;
  /** Stands for a picture that is missing or cannot be loaded. */
  glyph?: GlyphName;
  style?: StyleProp<ViewStyle>;
};

/** A picture of a post. */
export function ContentPicture({ address, whole = false, glyph = 'Image', style }: ContentPictureProps) {
  // A list may give this place to another post.
  const [failed, setFailed] = useState<string>();
  const missing = !address || failed === address;

  return (
    <View style={[styles.frame, missing && styles.missing, style]}>
      {missing ? (
        <AppIcon name={glyph} size={32} color={colors.silver} />
      ) : (
        <Picture
          source={address}
          contentFit={whole ? 'contain' : 'cover'}
          recyclingKey={address}
          transition={150}
          onError={() => setFailed(address)}
          style={styles.picture}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  missing: { backgroundColor: colors.lavenderGray },
  picture: { height: '100%', width: '100%' },
});
