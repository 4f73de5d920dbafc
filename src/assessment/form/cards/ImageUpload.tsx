import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { RoundButton } from '@/ui/RoundButton';
import { useAttachment } from '../questions/useAttachment';
import type { StoredFile } from '../values';

type ImageUploadProps = {
  /** What a screen reader calls the picture, as "Banner". */
  name: string;
  image: StoredFile | null;
  /** Of the picture, before it is scaled. */
  height: number;
  /** Whose upload it is. */
  userId: string;
  onChange: (image: StoredFile | null) => void;
  /** What is shown while there is none; `pick` lets the user choose one. */
  children: (pick: () => void) => ReactNode;
};

/** A picture of the registration page: shown whole, across the card. */
export function ImageUpload({ name, image, height, userId, onChange, children }: ImageUploadProps) {
  const { busy, pickImage } = useAttachment({ userId, onStored: onChange });

  if (!image) {
    return (
      <>
        {children(pickImage)}
        <OverlayLoader visible={busy} />
      </>
    );
  }
  return (
    <View>
      <Picture
        accessibilityLabel={name}
        source={image.attachmentUrl}
        contentFit="contain"
        style={{ height: moderateScale(height), width: '100%' }}
      />
      <View style={styles.remove}>
        <RoundButton glyph="Close_Bold" label={`Remove ${name.toLowerCase()}`} onPress={() => onChange(null)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ remove: { position: 'absolute', right: 4, top: 4 } });
