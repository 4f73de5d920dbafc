import { StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { UploadProgress } from '@/ui/files/UploadProgress';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { RoundButton } from '@/ui/RoundButton';
import type { Upload } from './fileRules';

type FileTileProps = {
  upload: Upload;
  /** Seen where the file itself cannot be drawn. */
  glyph: GlyphName;
  onRetry: (upload: Upload) => void;
  onRemove: (upload: Upload) => void;
};

/** A picked file, as it is uploaded; it can be removed at any time. */
export function FileTile({ upload, glyph, onRetry, onRemove }: FileTileProps) {
  const { file, kind, state, share } = upload;
  const isPicture = kind === 'IMAGE' || kind === 'THUMBNAIL';

  return (
    <View style={styles.tile}>
      {state === 'stored' && <AppIcon name={glyph} size={32} color={colors.OldPink} />}
      {isPicture && (
        <Picture accessibilityLabel={file.name} source={file.uri} contentFit="cover" style={StyleSheet.absoluteFill} />
      )}
      {state === 'running' && <UploadProgress share={share} />}
      {state === 'failed' && (
        <View style={styles.failed}>
          <RoundButton glyph="Upload" label={`Upload ${file.name} again`} onPress={() => onRetry(upload)} />
        </View>
      )}
      <View style={styles.remove}>
        <RoundButton glyph="Close_Bold" label={`Remove ${file.name}`} onPress={() => onRemove(upload)} />
      </View>
    </View>
  );
}

export const TILE = moderateScale(100);

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    borderRadius: moderateScale(12),
    height: TILE,
    justifyContent: 'center',
    overflow: 'hidden',
    width: TILE,
  },
  failed: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: '#D4000066',
    justifyContent: 'center',
  },
  remove: { position: 'absolute', right: 4, top: 4 },
});
