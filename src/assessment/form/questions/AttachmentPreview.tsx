import { StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { AppIcon } from '@/ui/icons/AppIcon';
import { RoundButton } from '@/ui/RoundButton';
import type { StoredFile } from '../values';

type AttachmentPreviewProps = { file: StoredFile; onRemove: () => void };

/** A picture shows itself, any other file its kind. */
export const AttachmentPreview = ({ file, onRemove }: AttachmentPreviewProps) => (
  <View style={styles.frame}>
    {file.attachmentType === 'IMAGE' ? (
      <Picture
        accessibilityLabel="Attached picture"
        source={file.attachmentUrl}
        contentFit="cover"
        style={styles.picture}
      />
    ) : (
      <View role="img" aria-label={file.attachmentType === 'PDF' ? 'Attached PDF' : 'Attached document'}>
        <AppIcon name={file.attachmentType === 'PDF' ? 'PDF' : 'Doc'} size={moderateScale(44)} color={colors.OldPink} />
      </View>
    )}
    <View style={styles.remove}>
      <RoundButton glyph="Close_Bold" label="Remove attachment" onPress={onRemove} />
    </View>
  </View>
);

const SIDE = moderateScale(100);

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    backgroundColor: colors.lavenderGray,
    borderRadius: 12,
    height: SIDE,
    justifyContent: 'center',
    width: SIDE,
  },
  picture: { borderRadius: 12, height: SIDE, width: SIDE },
  remove: { position: 'absolute', right: -12, top: -12 },
});
