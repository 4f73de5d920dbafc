import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors, moderateScale } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { CropDialog } from '@/ui/files/CropDialog';
import { AppIcon } from '@/ui/icons/AppIcon';
import { RoundButton } from '@/ui/RoundButton';
import type { PhotoChange } from './usePhotoChange';

type EditablePhotoProps = {
  /** None when empty. */
  address: string;
  change: PhotoChange;
};

export const EditablePhoto = ({ address, change }: EditablePhotoProps) => (
  <View style={styles.place}>
    <View style={styles.circle}>
      {change.uploading ? (
        <ActivityIndicator accessibilityLabel="Uploading" size="large" color={colors.OldPink} />
      ) : address ? (
        <Picture
          accessibilityLabel="Profile photo"
          source={address}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <AppIcon name="PROFILE" size={DIAMETER / 2} color={colors.silver} />
      )}
    </View>
    <View style={styles.control}>
      <RoundButton glyph="Edit-Profile" label="Choose a photo" onPress={change.uploading ? undefined : change.pick} />
    </View>
    {change.picked && (
      <CropDialog picture={change.picked} onCrop={change.upload} onCancel={change.drop} onFailure={change.onFailure} />
    )}
  </View>
);

const DIAMETER = moderateScale(120);

const styles = StyleSheet.create({
  place: { height: DIAMETER, width: DIAMETER },
  circle: {
    alignItems: 'center',
    backgroundColor: colors.lightGray,
    borderRadius: DIAMETER / 2,
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  control: { bottom: 0, position: 'absolute', right: 0 },
});
