import { StyleSheet, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import { colors } from '@/core/theme';
import { Picture } from '@/device/Picture';

type AuthorPhotoProps = {
  photo: string | undefined;
  diameter: number;
  /** The diameter of the ring around it. */
  ring: number;
};

/** Who wrote something, in a dashed ring. */
export const AuthorPhoto = ({ photo, diameter, ring }: AuthorPhotoProps) => (
  <View style={[styles.ring, round(ring)]}>
    <Picture source={photo || defaultUserProfilePicture} style={round(diameter)} />
  </View>
);

const round = (diameter: number) => ({ borderRadius: diameter / 2, height: diameter, width: diameter });

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    borderColor: colors.Highlight,
    borderStyle: 'dashed',
    borderWidth: 1,
    justifyContent: 'center',
  },
});
