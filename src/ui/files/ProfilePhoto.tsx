import { StyleSheet, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import { colors, moderateScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { MessageModal } from '../MessageModal';
import { RoundButton } from '../RoundButton';
import { PhotoCrop } from './PhotoCrop';
import { UploadProgress } from './UploadProgress';
import type { ProfilePhotoController } from './useProfilePhoto';

type ProfilePhotoProps = {
  controller: ProfilePhotoController;
  /** The photo cannot be changed. */
  locked?: boolean;
};

/** The round photo of a profile page, with one control to change it. */
export function ProfilePhoto({ controller, locked = false }: ProfilePhotoProps) {
  const { photo, uploading, progress, error } = controller;

  return (
    <View style={styles.place}>
      <View style={styles.frame}>
        <Picture
          accessibilityLabel="Profile photo"
          source={photo?.attachmentUrl ?? defaultUserProfilePicture}
          contentFit="cover"
          style={styles.picture}
        />
        {uploading && <UploadProgress share={progress} />}
      </View>
      {!locked && (
        <View style={styles.control}>
          <Control {...controller} />
        </View>
      )}
      <PhotoCrop upload={controller} />
      <MessageModal visible={error !== ''} message={error} onClose={() => controller.setError('')} />
    </View>
  );
}

function Control({ photo, uploading, cancel, remove, pick }: ProfilePhotoController) {
  if (uploading) return <RoundButton glyph="Close_Bold" label="Cancel the upload" onPress={cancel} />;
  if (photo?.attachmentUrl) return <RoundButton glyph="Delet_Bold" label="Remove the photo" onPress={remove} />;
  return <RoundButton glyph="Camera" label="Choose a photo" onPress={pick} />;
}

const DIAMETER = moderateScale(120);

const styles = StyleSheet.create({
  place: { alignSelf: 'center', height: DIAMETER, width: DIAMETER },
  frame: {
    backgroundColor: colors.lightGray,
    borderColor: colors.lowGrey,
    borderRadius: DIAMETER / 2,
    borderWidth: 1,
    flex: 1,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
  control: { bottom: 0, position: 'absolute', right: 0 },
});
