import { useState } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';

type HostedImageProps = {
  uri: string;
  /** What the picture tells, also shown in its place when it cannot be loaded. Decorations have none. */
  label?: string;
  /** With the size, so that nothing moves when the picture arrives. */
  style: StyleProp<ImageStyle>;
};

/** A picture from the image host, shown whole. */
export function HostedImage({ uri, label, style }: HostedImageProps) {
  const [failed, setFailed] = useState(false);

  return (
    <View>
      <Image
        source={{ uri }}
        alt={label}
        aria-label={label}
        resizeMode="contain"
        onError={() => setFailed(true)}
        style={style}
      />
      {failed && label && (
        <View aria-hidden style={styles.replacement}>
          <Text style={styles.label}>{label}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  replacement: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: 16 },
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'center' },
});
