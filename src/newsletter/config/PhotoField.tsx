import { StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { PhotoCrop } from '@/ui/files/PhotoCrop';
import { UploadProgress } from '@/ui/files/UploadProgress';
import { FormField } from '@/ui/form/FormField';
import { RoundButton } from '@/ui/RoundButton';
import { SmallButton } from '@/ui/SmallButton';
import type { PhotoFieldState } from './usePhotoField';

type PhotoFieldProps = {
  photo: PhotoFieldState;
  /** What it is, as "Logo". */
  name: string;
  /** Of the button while there is none. */
  uploadLabel: string;
  address: string | null | undefined;
  onRemove: () => void;
};

/** A picture that is uploaded as soon as it was chosen. */
export const PhotoField = ({ photo, name, uploadLabel, address, onRemove }: PhotoFieldProps) => (
  <FormField error={photo.problem}>
    {address || photo.uploading ? (
      <View style={styles.frame}>
        <Picture accessibilityLabel={name} source={address} contentFit="contain" style={styles.picture} />
        {photo.uploading && <UploadProgress share={photo.progress} />}
        <View style={styles.control}>
          {photo.uploading ? (
            <RoundButton glyph="Close_Bold" label="Cancel the upload" onPress={photo.cancel} />
          ) : (
            <RoundButton glyph="Delet_Bold" label={`Remove ${name.toLowerCase()}`} onPress={onRemove} />
          )}
        </View>
      </View>
    ) : (
      <View style={styles.button}>
        <SmallButton glyph="Upload" label={uploadLabel} onPress={photo.pick} />
      </View>
    )}
    <PhotoCrop upload={photo} />
  </FormField>
);

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    borderColor: colors.lowGrey,
    borderRadius: 10,
    borderWidth: 1,
    height: moderateScale(140),
    overflow: 'hidden',
    width: moderateScale(105),
  },
  picture: { flex: 1 },
  control: { position: 'absolute', right: 4, top: 4 },
  button: { alignItems: 'flex-start' },
});
