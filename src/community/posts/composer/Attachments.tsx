import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { FormError } from '@/ui/form/FormField';
import type { TextState } from '@/ui/form/useForm';
import { RoundedButton } from '@/ui/RoundedButton';
import { ScrollRow } from '@/ui/ScrollRow';
import { DocumentTitleField } from './DocumentTitleField';
import { FileTile } from './FileTile';
import type { FileKind, Upload } from './fileRules';
import { PickButton } from './PickButton';

type AttachmentsProps = {
  uploads: Upload[];
  onPick: (kind: FileKind) => void;
  onRetry: (upload: Upload) => void;
  onRemove: (upload: Upload) => void;
  /** Of a document. */
  title: TextState;
  error?: string;
};

/** The files of a new post: pictures, one video or one document. */
export function Attachments({ uploads, onPick, onRetry, onRemove, title, error }: AttachmentsProps) {
  const first = uploads.at(0);
  const failed = uploads.find(({ reason }) => reason);
  const tileActions = { onRetry, onRemove };

  return (
    <View style={styles.panel}>
      {!first && (
        <View style={styles.row}>
          <PickButton glyph="Image" label="Images" onPress={() => onPick('IMAGE')} />
          <PickButton glyph="Entertainment" label="Video" onPress={() => onPick('VIDEO')} />
          <PickButton glyph="PDF" label="PDF" onPress={() => onPick('PDF')} />
        </View>
      )}
      {first?.kind === 'IMAGE' && (
        <ScrollRow contentContainerStyle={styles.row}>
          {uploads.map((upload) => (
            <FileTile key={upload.key} upload={upload} glyph="Image" {...tileActions} />
          ))}
          <PickButton asTile glyph="Image" label="Images" onPress={() => onPick('IMAGE')} />
        </ScrollRow>
      )}
      {first?.kind === 'VIDEO' && (
        <Video video={first} thumbnail={uploads[1]} onPickThumbnail={() => onPick('THUMBNAIL')} {...tileActions} />
      )}
      {first?.kind === 'PDF' && (
        <>
          <View style={styles.row}>
            <FileTile upload={first} glyph="PDF" {...tileActions} />
            <FileName upload={first} />
          </View>
          <DocumentTitleField {...title} />
        </>
      )}
      <FormError>{error ?? (failed && `${failed.file.name}: ${failed.reason}`)}</FormError>
    </View>
  );
}

type VideoProps = Pick<AttachmentsProps, 'onRetry' | 'onRemove'> & {
  video: Upload;
  /** The still picture that is seen before it plays. */
  thumbnail?: Upload;
  onPickThumbnail: () => void;
};

const Video = ({ video, thumbnail, onPickThumbnail, ...tileActions }: VideoProps) => (
  <View style={styles.row}>
    <FileTile upload={video} glyph="Play" {...tileActions} />
    {thumbnail && <FileTile upload={thumbnail} glyph="Image" {...tileActions} />}
    <View style={styles.beside}>
      <FileName upload={video} />
      {!thumbnail && (
        <RoundedButton outlined label="Change Thumbnail" onPress={onPickThumbnail} style={styles.thumbnail} />
      )}
    </View>
  </View>
);

const FileName = ({ upload }: { upload: Upload }) => (
  <Text numberOfLines={2} style={styles.name}>
    {upload.file.name}
  </Text>
);

const styles = StyleSheet.create({
  panel: { gap: 8 },
  row: { alignItems: 'center', flexDirection: 'row', gap: moderateScale(10) },
  beside: { flex: 1, gap: 8, justifyContent: 'center' },
  name: { color: colors.primaryBlack, fontFamily: fonts.regular, flexShrink: 1, fontSize: size.description },
  thumbnail: { flexGrow: 0 },
});
