/*
 * Shows one picture fitted into its page, with a waiting sign until it has loaded and an icon if
 * it fails.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Waiting } from '@/ui/Waiting';

type PicturePageProps = {
  address: string | undefined;
  /** What a screen reader says of it. */
  label: string;
};

/** A picture that is shown whole. */
export function PicturePage({ address, label }: PicturePageProps) {
  // The picture is mounted in all three states, because its own `onLoad` and `onError` move this
  // on; rendering it only once shown would leave the page waiting.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  return (
    <View style={styles.page}>
      {state === 'loading' && <Waiting />}
      {state === 'failed' && <AppIcon name="Image" size={48} color={colors.silver} />}
      <Picture
        source={address}
        accessibilityLabel={label}
        contentFit="contain"
        onLoad={() => setState('shown')}
        onError={() => setState('failed')}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', height: '100%', justifyContent: 'center', width: '100%' },
});
