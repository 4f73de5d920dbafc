import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { SmallButton } from '@/ui/SmallButton';
import type { StoredFile } from '../values';
import { AttachmentPreview } from './AttachmentPreview';
import { PickSheet } from './PickSheet';
import { useAttachment } from './useAttachment';

type AttachmentFieldProps = {
  file: StoredFile | null;
  /** Whose upload it is. */
  userId: string;
  onChange: (file: StoredFile | null) => void;
};

/** One picture or document that goes with a question. */
export function AttachmentField({ file, userId, onChange }: AttachmentFieldProps) {
  const [choosing, setChoosing] = useState(false);
  const closeSheet = () => setChoosing(false);
  const { busy, pickImage, pickDocument } = useAttachment({ userId, onPicked: closeSheet, onStored: onChange });

  if (file) return <AttachmentPreview file={file} onRemove={() => onChange(null)} />;
  return (
    <View style={styles.field}>
      <SmallButton glyph="Upload" label="Upload" onPress={() => setChoosing(true)} />
      <Text style={styles.hint}>Upload an IMG or DOC or PDF</Text>
      <PickSheet visible={choosing} onImage={pickImage} onDocument={pickDocument} onClose={closeSheet} />
      <OverlayLoader visible={busy} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { alignItems: 'center', gap: 6 },
  hint: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
});
